import { fetchCancelledTrips } from '../api/fetchPastTrips';
import { createRemoteTrips, useRemoteTrips } from './remoteTrips';

const cancelled = createRemoteTrips(fetchCancelledTrips);

export const useCancelledTrips = () => useRemoteTrips(cancelled);
export const reloadCancelledTrips = cancelled.reload;
export const useReloadCancelledTrips = () => reloadCancelledTrips;
