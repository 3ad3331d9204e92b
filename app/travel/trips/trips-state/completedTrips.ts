import { type CompletedTripsPage, fetchCompletedTrips } from '../api/fetchPastTrips';
import { createRemoteTrips, useRemoteTrips } from './remoteTrips';

const completed = createRemoteTrips<CompletedTripsPage>((onMore, cursor) => fetchCompletedTrips(true, cursor, onMore));

export const useCompletedTrips = () => useRemoteTrips(completed);
export const useReloadCompletedTrips = () => completed.reload;
/** Gives what loads the page of a cursor, or the first one without. */
export const useSetCompletedTripsNextCursor = () => completed.load;
