import { createSharedData, useSharedData } from '../../../core/remoteData/sharedData';
import { type CompletedTripsPage, fetchCompletedTrips } from '../api/fetchPastTrips';

const completed = createSharedData<CompletedTripsPage>((onMore, cursor) => fetchCompletedTrips(true, cursor, onMore));

export const useCompletedTrips = () => useSharedData(completed);
export const useReloadCompletedTrips = () => completed.reload;
export const refreshCompletedTrips = completed.refresh;
/** Gives what loads the page of a cursor, or the first one without. */
export const useSetCompletedTripsNextCursor = () => completed.load;
