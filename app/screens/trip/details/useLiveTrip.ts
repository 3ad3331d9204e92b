import { useCallback, useEffect, useState } from 'react';
import { useAppBecameActiveEffect } from '../../../core/lifecycle/appState';
import { useHasInternet } from '../../../core/lifecycle/networkState';
import { isTripSingleTicket } from '../../../travel/trips/itemKinds';
import type { ItineraryTrip } from '../../../travel/trips/trip';
import { isTripActiveToday } from '../../../travel/trips/tripTimes';
import { useTripForItinerary } from '../useTripForItinerary';

/**
 * The trip with its newest live times. On its day it loads when it is opened, when the app comes to the foreground and
 * when the network returns; only a load that the traveller asked for shows. The trip stays until a newer one is there, and
 * when none comes.
 */
export function useLiveTrip(given: ItineraryTrip) {
  const isToday = isTripActiveToday(given);
  const { loadableTrip, setIsRefreshing } = useTripForItinerary(given.orderId, given.itinerary.id, isToday);
  const [trip, setTrip] = useState(given);
  const loaded = loadableTrip.state === 'hasValue' ? loadableTrip.content : undefined;
  if (loaded && loaded !== trip && isTripSingleTicket(loaded)) setTrip(loaded);

  const refreshToday = useCallback(() => {
    if (isTripActiveToday(given)) setIsRefreshing(true);
  }, [given, setIsRefreshing]);
  useAppBecameActiveEffect(refreshToday);
  const hasInternet = useHasInternet();
  useEffect(() => {
    if (hasInternet) refreshToday();
  }, [hasInternet, refreshToday]);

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
