import { fetchCancelledTripsAndContracts } from '../api/fetchPastTrips';
import { createRemoteTrips, useRemoteTrips } from './remoteTrips';

const cancelled = createRemoteTrips(fetchCancelledTripsAndContracts);

export const useCancelledTrips = () => useRemoteTrips(cancelled);
export const reloadCancelledTrips = cancelled.reload;
export const useReloadCancelledTrips = () => reloadCancelledTrips;
