import { atom, useAtomValue, useSetAtom } from 'jotai';
import { unwrap } from 'jotai/utils';
import { useCallback } from 'react';
import { retryCountAtom } from '../../core/remoteData/failedReads';
import { updateToNow, updateToNowIfMoreThanXUnitOfTimePassedSinceLastFetched } from '../../core/remoteData/lastFetched';
import { userIdAtom } from '../../core/session/userIdAtom';
import { appStore } from '../../core/state/appStore';
import { createAtom } from '../../core/state/createAtom';
import type { FlexTicket } from './FlexTicket';
import { FlexTicketKeys } from './FlexTicketKeys';
import { getActiveFlexTickets } from './flexTicketApi';

const SECONDS_BETWEEN_LOADS = 3;

/** When the tickets were last requested. Writing a new time loads them again. */
export const flexTicketsLastFetchedAtom = createAtom<string>({
  key: FlexTicketKeys.LastFetchedTimestamp,
  owner: 'phone',
  default: new Date().toISOString(),
});

interface TicketsOfUser {
  userId: string | null;
  tickets: FlexTicket[];
  isLoading?: boolean;
}

const NOTHING: TicketsOfUser = { userId: null, tickets: [] };

// The last successful answer, for each store.
const lastGoodAtom = atom(() => ({ answer: NOTHING }));

/** After a failure the last successful answer is used. */
const fetchActiveFlexTicketsSelector = atom(async (get, { signal }): Promise<TicketsOfUser> => {
  get(flexTicketsLastFetchedAtom);
  const userId = get(userIdAtom);
  const lastGood = get(lastGoodAtom);
  try {
    const answer = { userId, tickets: await getActiveFlexTickets(userId) };
    if (!signal.aborted) lastGood.answer = answer;
    return answer;
  } catch {
    get(retryCountAtom); // makes the next attempt load again
    return lastGood.answer;
  }
});
fetchActiveFlexTicketsSelector.debugLabel = FlexTicketKeys.FetchActiveFlexTickets;

/** The previous tickets stay while they are being loaded again. */
const ticketsOfUserAtom = unwrap(
  fetchActiveFlexTicketsSelector,
  (previous = NOTHING): TicketsOfUser => ({ ...previous, isLoading: true }),
);

export const areFlexTicketsLoadingAtom = atom((get) => get(ticketsOfUserAtom).isLoading);

/** Whether the tickets are being loaded for the first time for this traveller. */
export const areFirstFlexTicketsLoadingAtom = atom(
  (get) => get(ticketsOfUserAtom).userId !== get(userIdAtom) && get(areFlexTicketsLoadingAtom),
);

/** The signed-in traveller's tickets as they were last loaded. */
export const activeFlexTicketsSelector = atom((get) => {
  const { userId, tickets } = get(ticketsOfUserAtom);
  return userId === get(userIdAtom) ? tickets : NOTHING.tickets;
});
activeFlexTicketsSelector.debugLabel = FlexTicketKeys.ActiveFlexTickets;

export const useActiveFlexTickets = (): FlexTicket[] => useAtomValue(activeFlexTicketsSelector);

/** Skips the load within three seconds of the last one, unless forced. */
const getNextLoad = (force: boolean) => (last: string) =>
  force
    ? updateToNow()
    : updateToNowIfMoreThanXUnitOfTimePassedSinceLastFetched(last, 'seconds', SECONDS_BETWEEN_LOADS);

export function useLoadFlexTickets(force = false): () => void {
  const setLastFetched = useSetAtom(flexTicketsLastFetchedAtom);
  return useCallback(() => setLastFetched(getNextLoad(force)), [setLastFetched, force]);
}

/** Like `useLoadFlexTickets`, for code outside of components. */
export const loadFlexTickets = (force = false): void => appStore.set(flexTicketsLastFetchedAtom, getNextLoad(force));
