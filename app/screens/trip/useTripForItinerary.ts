import { useEffect, useState } from 'react';
import type { TavoError } from '../../core/http/TavoError';
import { useLatestRequest } from '../../core/lifecycle/latestRequest';
import type { LocalLoadable } from '../../core/remoteData/LocalLoadable';
import { fetchTripForItinerary } from '../../travel/trips/api/fetchActiveTrips';
import type { Trip } from '../../travel/trips/trip';

const NOBODY_IS_SIGNED_IN: TavoError = { json: { message: '' }, response: null, error: null };

/** Loads a bought trip each time `setIsRefreshing(true)` is called. */
export function useTripForItinerary(orderId: string, itineraryId: string, includeRealTime: boolean) {
  const [isAsked, setIsRefreshing] = useState(false);
  const [loadableTrip, setLoadableTrip] = useState<LocalLoadable<Trip>>({ state: 'hasNoValue' });
  const latestRequest = useLatestRequest();
  useEffect(() => {
    if (!isAsked) return;
    setIsRefreshing(false);
    setLoadableTrip({ state: 'loading' });
    const isNewest = latestRequest.begin();
    // A slow response must not replace a newer one.
    const settle = (result: LocalLoadable<Trip>) => isNewest() && setLoadableTrip(result);
    fetchTripForItinerary(orderId, itineraryId, includeRealTime).then(
      (trip) =>
        settle(trip ? { state: 'hasValue', content: trip } : { state: 'hasError', content: NOBODY_IS_SIGNED_IN }),
      (error) => settle({ state: 'hasError', content: error }),
    );
  }, [isAsked, orderId, itineraryId, includeRealTime, latestRequest]);
  return { loadableTrip, setIsRefreshing };
}
