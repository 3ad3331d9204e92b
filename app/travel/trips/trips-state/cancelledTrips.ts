import { createSharedData, useSharedData } from '../../../core/remoteData/sharedData';
import { fetchCancelledTripsAndContracts } from '../api/fetchPastTrips';

const cancelled = createSharedData(fetchCancelledTripsAndContracts);

export const useCancelledTrips = () => useSharedData(cancelled);
export const reloadCancelledTrips = cancelled.reload;
export const useReloadCancelledTrips = () => reloadCancelledTrips;
