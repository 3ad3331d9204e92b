import { atom } from 'jotai';
import { unwrap } from 'jotai/utils';
import moment from 'moment-timezone';
import { inTime } from '../../core/lifecycle/inTime';
import { wait } from '../../core/lifecycle/wait';
import { attemptAtom } from '../../core/remoteData/failedReads';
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

/** Traveller, from and to as one text, which changes only when one of them does. Nothing where no ticket can be valid. */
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

/** The same for whoever has a ticket. */
const searchedStopsAtom = atom((get) => {
  const stops = get(stopsAtom);
  return stops && get(activeFlexTicketsSelector).length > 0 ? stops : undefined;
});

/** Changes when a ride is taken or a ticket comes. */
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
    get(attemptAtom); // the next one begins another request: nobody is to pay for what a ticket covers
    return { stops };
  }
});

const shownTicketAtom = unwrap(foundTicketAtom, (previous) => previous);

/** The ticket that is valid between the places of the search. It stays while it is asked for anew. */
export const currentFlexTicketSelector = atom((get): FlexTicket | undefined => {
  const found = get(shownTicketAtom);
  return found && found.stops === get(searchedStopsAtom) ? found.ticket : undefined;
});
currentFlexTicketSelector.debugLabel = FlexTicketKeys.CurrentFlexTicket;

const awaitedAtom = atom((get) => inTime(get(foundTicketAtom), TIME_TO_FIND_TICKET).then(() => false));
const isAwaitedAtom = unwrap(awaitedAtom, () => true);

/** Milliseconds after which no price waits any more for a ticket: one that is late would slow down each search. */
const LATE_FOR_PRICES = 60_000;

/** A ticket that was just paid may be for these places. It is mostly there within seconds. */
const comingTicketAtom = atom((get) => {
  get(stopsAtom);
  const paidAt = get(comingFlexTicketPaidAtAtom);
  const isSoonThere = paidAt !== undefined && moment().diff(paidAt) < LATE_FOR_PRICES;
  return isSoonThere && wait(TIME_TO_FIND_TICKET).then(() => false);
});
const isComingTicketAwaitedAtom = unwrap(comingTicketAtom, () => true);

/** Whether the first answer for these places is on its way: before it nobody knows what the journey costs. */
export const isFirstFlexTicketAwaitedAtom = atom((get) => {
  if (!get(stopsAtom)) return false;
  if (!get(currentFlexTicketSelector) && get(isComingTicketAwaitedAtom)) return true;
  const stops = get(searchedStopsAtom);
  return stops ? get(shownTicketAtom)?.stops !== stops && get(isAwaitedAtom) : get(areFirstFlexTicketsAwaitedAtom);
});

const settledAtom = atom((get) => get(foundTicketAtom).then(() => false));

/** Whether an answer is on its way. */
export const isCurrentFlexTicketLoadingAtom = unwrap(settledAtom, () => true);

/** Whether the journey is to be paid with that ticket. */
export const useFlexTicketAtom = createAtom<boolean>({
  key: FlexTicketKeys.UseFlexTicketAtom,
  owner: 'traveller',
  default: true,
});
