import { createSharedData, useSharedData } from '../../../core/remoteData/sharedData';
import { fetchRenewableTrips } from '../api/fetchPastTrips';

/** Keeps the old list while reloading, because its cards are among others on the home screen. */
const renewable = createSharedData(fetchRenewableTrips, { staysWhileLoading: true });

export const useRenewableTrips = () => useSharedData(renewable);
export const useReloadRenewableTrips = () => renewable.reload;
