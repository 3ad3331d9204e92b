import { atom } from 'jotai';
import { unwrap } from 'jotai/utils';
import moment from 'moment-timezone';
import { wait } from '../../core/lifecycle/wait';
import { retryCountAtom } from '../../core/remoteData/failedReads';
import { userIdAtom } from '../../core/session/userIdAtom';
import { appRegionAtom, isSweden } from '../../core/texts/appRegionState';
import { featureFlags } from '../../core/toggles/featureToggles';
import { fromAtom, journeyStateAtom, toAtom } from '../search-fields/searchFields';
import {
  activeFlexTicketsSelector,
  areFirstFlexTicketsLoadingAtom,
  areFlexTicketsLoadingAtom,
} from './activeFlexTickets';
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

/** Changes when a ride has been used or a ticket has been added. Empty without tickets. */
const ridesAtom = atom((get) =>
  get(activeFlexTicketsSelector)
    .map(({ id, numberOfRidesUsed }) => `${id} ${numberOfRidesUsed}`)
    .join(),
);

interface Answer {
  ticket?: FlexTicket | undefined;
  /** The value of `stopsAtom` for which the ticket is valid. */
  stops?: string;
  isLoading?: boolean | undefined;
}

const fetchAnswerAtom = atom((get): Answer | Promise<Answer> => {
  const stops = get(stopsAtom);
  if (!stops || !get(ridesAtom)) return {};
  const [userId, from, to] = JSON.parse(stops);
  return getFlexTicketsBetweenStops(userId, from, to).then(
    ([ticket]) => ({ ticket, stops }),
    () => {
      get(retryCountAtom); // makes the next attempt ask again, or the traveller would pay for what their ticket covers
      return {};
    },
  );
});

/** The previous answer stays while the next one is being loaded. */
const answerAtom = unwrap(fetchAnswerAtom, (previous): Answer => ({ ...previous, isLoading: true }));

/** The ticket that is valid for the searched journey. */
export const currentFlexTicketSelector = atom((get) => {
  const { ticket, stops } = get(answerAtom);
  return stops === get(stopsAtom) ? ticket : undefined;
});
currentFlexTicketSelector.debugLabel = FlexTicketKeys.CurrentFlexTicket;

export const isCurrentFlexTicketLoadingAtom = atom(
  (get) => get(areFlexTicketsLoadingAtom) || get(answerAtom).isLoading,
);

/** Milliseconds that a price waits to know whether a flex ticket covers the journey. */
const TIME_TO_FIND_TICKET = 10_000;

const waitAtom = atom((get) => {
  // When one of these changes, a new wait begins.
  get(areFirstFlexTicketsLoadingAtom);
  get(fetchAnswerAtom);
  get(comingFlexTicketPaidAtAtom);
  return wait(TIME_TO_FIND_TICKET).then(() => true);
});
const isWaitOverAtom = unwrap(waitAtom, () => false);

/** Milliseconds after a purchase until prices stop waiting for the ticket: a late one would slow down every search. */
const LATE_FOR_PRICES = 60_000;

/**
 * Whether a flex ticket, perhaps one that was just bought, may yet turn out to cover the journey: until then the price
 * isn't known.
 */
export const isFirstFlexTicketAwaitedAtom = atom((get) => {
  if (!get(stopsAtom) || get(currentFlexTicketSelector)) return false;
  const isLoading = get(areFirstFlexTicketsLoadingAtom) || get(answerAtom).isLoading;
  const paidAt = get(comingFlexTicketPaidAtAtom);
  const isComingSoon = paidAt !== undefined && moment().diff(paidAt) < LATE_FOR_PRICES;
  return (isLoading || isComingSoon) && !get(isWaitOverAtom);
});
