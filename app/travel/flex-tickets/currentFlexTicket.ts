import { atom } from 'jotai';
import { unwrap } from 'jotai/utils';
import moment from 'moment-timezone';
import { wait } from '../../core/lifecycle/wait';
import { waitAtMost } from '../../core/lifecycle/waitAtMost';
import { retryCountAtom } from '../../core/remoteData/failedReads';
import { userIdAtom } from '../../core/session/userIdAtom';
import { createAtom } from '../../core/state/createAtom';
import { appRegionAtom, isSweden } from '../../core/texts/appRegionState';
import { featureFlags } from '../../core/toggles/featureToggles';
import { fromAtom, journeyStateAtom, toAtom } from '../search-fields/searchFields';
import { activeFlexTicketsSelector, areFirstFlexTicketsAwaitedAtom, TIME_TO_FIND_TICKET } from './activeFlexTickets';
import type { FlexTicket } from './FlexTicket';
import { FlexTicketKeys } from './FlexTicketKeys';
import { getFlexTicketsBetweenStops } from './flexTicketApi';
import { comingFlexTicketPaidAtAtom } from './flexTicketPlaceholder';
import { getIdToUseBasedOnDepartureTime } from './getIdToUseBasedOnDepartureTime';

/**
 * Traveller, from and to as one string, so that readers only update when one of them changes. Undefined where flex
 * tickets aren't valid.
 */
const stopsAtom = atom((get): string | undefined => {
  const userId = get(userIdAtom);
  if (!userId || !isSweden(get(appRegionAtom))) return undefined;
  const flags = get(featureFlags);
  const { departureSearchTime } = get(journeyStateAtom);
  const [from, to] = [get(fromAtom), get(toAtom)].map((selection) =>
    getIdToUseBasedOnDepartureTime(
      selection,
      departureSearchTime,
      flags['use-resrobot-ims-and-nds-for-sales-in-sweden'],
      flags['first-travel-date-for-resrobot-ims-and-nds-in-sweden'],
    ),
  );
  return from && to ? JSON.stringify([userId, from, to]) : undefined;
});

/** `stopsAtom`, but undefined if the traveller has no flex ticket. */
const searchedStopsAtom = atom((get) => {
  const stops = get(stopsAtom);
  return stops && get(activeFlexTicketsSelector).length > 0 ? stops : undefined;
});

/** Changes when a ride has been used or a ticket has been added. */
const ridesAtom = atom((get) =>
  get(activeFlexTicketsSelector)
    .map(({ id, numberOfRidesUsed }) => `${id} ${numberOfRidesUsed}`)
    .join(),
);

interface FoundTicket {
  stops: string | undefined;
  ticket?: FlexTicket | undefined;
}

const foundTicketAtom = atom(async (get): Promise<FoundTicket> => {
  const stops = get(searchedStopsAtom);
  if (!stops) return { stops };
  get(ridesAtom);
  const [userId, from, to] = JSON.parse(stops);
  try {
    const [ticket] = await getFlexTicketsBetweenStops(userId, from, to);
    return { stops, ticket };
  } catch {
    get(retryCountAtom); // makes the next attempt ask again, or the traveller would pay for what their ticket covers
    return { stops };
  }
});

const shownTicketAtom = unwrap(foundTicketAtom, (previous) => previous);

/** The ticket that is valid for the searched journey. The known one stays while it is being requested again. */
export const currentFlexTicketSelector = atom((get): FlexTicket | undefined => {
  const found = get(shownTicketAtom);
  return found && found.stops === get(searchedStopsAtom) ? found.ticket : undefined;
});
currentFlexTicketSelector.debugLabel = FlexTicketKeys.CurrentFlexTicket;

const awaitedAtom = atom((get) => waitAtMost(get(foundTicketAtom), TIME_TO_FIND_TICKET).then(() => false));
const isAwaitedAtom = unwrap(awaitedAtom, () => true);

/** Milliseconds after a purchase until prices stop waiting for the ticket: a late one would slow down every search. */
const LATE_FOR_PRICES = 60_000;

/** A ticket that was just paid for may cover the journey, so prices wait for it. It usually arrives within seconds. */
const comingTicketAtom = atom((get) => {
  get(stopsAtom);
  const paidAt = get(comingFlexTicketPaidAtAtom);
  const isSoonThere = paidAt !== undefined && moment().diff(paidAt) < LATE_FOR_PRICES;
  return isSoonThere && wait(TIME_TO_FIND_TICKET).then(() => false);
});
const isComingTicketAwaitedAtom = unwrap(comingTicketAtom, () => true);

/** Whether the first answer for these stops is on its way: until then the price isn't known. */
export const isFirstFlexTicketAwaitedAtom = atom((get) => {
  if (!get(stopsAtom)) return false;
  if (!get(currentFlexTicketSelector) && get(isComingTicketAwaitedAtom)) return true;
  const stops = get(searchedStopsAtom);
  return stops ? get(shownTicketAtom)?.stops !== stops && get(isAwaitedAtom) : get(areFirstFlexTicketsAwaitedAtom);
});

const settledAtom = atom((get) => get(foundTicketAtom).then(() => false));

/** Whether the valid ticket is being requested. */
export const isCurrentFlexTicketLoadingAtom = unwrap(settledAtom, () => true);

/** What the traveller has answered when asked whether to use that ticket. */
export const flexTicketChoiceAtom = createAtom<boolean | undefined>({
  key: FlexTicketKeys.UseFlexTicketAtom,
  owner: 'traveller',
  default: undefined,
});
