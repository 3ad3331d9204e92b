import { useEffect, useEffectEvent, useState } from 'react';
import { useKeepFresh } from '../../../core/lifecycle/useKeepFresh';
import { isTripSingleTicket } from '../../../travel/trips/itemKinds';
import type { ItineraryTrip } from '../../../travel/trips/trip';
import { useTripForItinerary } from '../useTripForItinerary';
import { isTripNearNow } from './tripConditions';

const MINUTE = 60_000;

/**
 * The trip with its newest live times. When it is near, it loads when it is opened, at each return to it and every minute
 * while it is looked at; only a load that the traveller asked for shows. The trip stays until a newer one is there, and when
 * none comes.
 */
export function useLiveTrip(given: ItineraryTrip) {
  const isNear = isTripNearNow(given);
  const { loadableTrip, setIsRefreshing } = useTripForItinerary(given.orderId, given.itinerary.id, isNear);
  const [trip, setTrip] = useState(given);
  const loaded = loadableTrip.state === 'hasValue' ? loadableTrip.content : undefined;
  if (loaded && loaded !== trip && isTripSingleTicket(loaded)) setTrip(loaded);

  const refreshWhenNear = () => {
    if (isTripNearNow(given)) setIsRefreshing(true);
  };
  const loadFirst = useEffectEvent(refreshWhenNear);
  useEffect(() => loadFirst(), []);
  useKeepFresh(refreshWhenNear, MINUTE);

  const isLoading = loadableTrip.state === 'loading';
  const [isAskedByTraveller, setIsAskedByTraveller] = useState(false);
  useEffect(() => {
    if (!isLoading) setIsAskedByTraveller(false);
  }, [isLoading]);
  const refresh = () => {
    setIsAskedByTraveller(true);
    setIsRefreshing(true);
  };
  return { trip, isRefreshing: isLoading && isAskedByTraveller, refresh };
}
