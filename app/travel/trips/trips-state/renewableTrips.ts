import { fetchRenewableTrips } from '../api/fetchPastTrips';
import { createRemoteTrips, useRemoteTrips } from './remoteTrips';

/** Their cards stand among others on the home screen, so they stay while they load again. */
const renewable = createRemoteTrips(fetchRenewableTrips, { staysWhileLoading: true });

export const useRenewableTrips = () => useRemoteTrips(renewable);
export const useReloadRenewableTrips = () => renewable.reload;
