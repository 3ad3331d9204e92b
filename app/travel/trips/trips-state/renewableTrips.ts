import { createSharedData, useSharedData } from '../../../core/remoteData/sharedData';
import { fetchRenewableTrips } from '../api/fetchPastTrips';

/** Their cards stand among others on the home screen, so they stay while they load again. */
const renewable = createSharedData(fetchRenewableTrips, { staysWhileLoading: true });

export const useRenewableTrips = () => useSharedData(renewable);
export const useReloadRenewableTrips = () => renewable.reload;
