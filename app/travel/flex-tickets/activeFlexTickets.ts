import { atom, useAtomValue, useSetAtom } from 'jotai';
import { unwrap } from 'jotai/utils';
import { useCallback } from 'react';
import { waitAtMost } from '../../core/lifecycle/waitAtMost';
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

const fetchActiveFlexTicketsSelector = atom(async (get) => {
  get(flexTicketsLastFetchedAtom);
  const userId = get(userIdAtom);
  try {
    return await getActiveFlexTickets(userId);
  } catch (error) {
    get(retryCountAtom); // makes the next attempt load again
    throw error;
  }
});
fetchActiveFlexTicketsSelector.debugLabel = FlexTicketKeys.FetchActiveFlexTickets;

interface TicketsOfUser {
  userId: string | null;
  tickets: FlexTicket[];
}

// The last successful answer, for each store.
const lastGoodAtom = atom((): { answer: TicketsOfUser } => ({ answer: { userId: null, tickets: [] } }));

/** After a failure the last successful answer is used. */
const loadedTicketsAtom = atom(async (get, { signal }): Promise<TicketsOfUser> => {
  const userId = get(userIdAtom);
  const lastGood = get(lastGoodAtom);
  try {
    const answer = { userId, tickets: await get(fetchActiveFlexTicketsSelector) };
    if (!signal.aborted) lastGood.answer = answer;
    return answer;
  } catch {
    return lastGood.answer;
  }
});

const shownTicketsAtom = unwrap(loadedTicketsAtom, (previous) => previous);

const settledAtom = atom((get) => get(loadedTicketsAtom).then(() => false));
const isLoadingAtom = unwrap(settledAtom, () => true);

export const useAreFlexTicketsLoading = (): boolean => useAtomValue(isLoadingAtom);

/** Milliseconds that a price waits to know whether a flex ticket covers the journey. */
export const TIME_TO_FIND_TICKET = 10_000;

const awaitedAtom = atom((get) => waitAtMost(get(loadedTicketsAtom), TIME_TO_FIND_TICKET).then(() => false));
const isAwaitedAtom = unwrap(awaitedAtom, () => true);

/** Whether the tickets are being loaded for the first time for this traveller. */
export const areFirstFlexTicketsAwaitedAtom = atom(
  (get) => get(shownTicketsAtom)?.userId !== get(userIdAtom) && get(isAwaitedAtom),
);

const NO_TICKETS: FlexTicket[] = [];

/** The signed-in traveller's tickets as they were last loaded. */
export const activeFlexTicketsSelector = atom((get): FlexTicket[] => {
  const shown = get(shownTicketsAtom);
  return shown && shown.userId === get(userIdAtom) ? shown.tickets : NO_TICKETS;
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
