import { createSharedData, useSharedData } from '../../../core/remoteData/sharedData';
import { type CompletedTripsPage, fetchCompletedTrips } from '../api/fetchPastTrips';

const completed = createSharedData<CompletedTripsPage>((onMore, cursor) => fetchCompletedTrips(true, cursor, onMore));

export const useCompletedTrips = () => useSharedData(completed);
export const useReloadCompletedTrips = () => completed.reload;
export const refreshCompletedTrips = completed.refresh;
/** Returns the function that loads a page, by its cursor or else the first. */
export const useSetCompletedTripsNextCursor = () => completed.load;
