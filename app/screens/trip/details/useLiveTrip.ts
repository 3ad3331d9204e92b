import { useEffect, useEffectEvent, useMemo, useState } from 'react';
import { unstable_serialize, useSWRConfig } from 'swr';
import { useKeepFresh } from '../../../core/lifecycle/useKeepFresh';
import { isTripSingleTicket } from '../../../travel/trips/itemKinds';
import type { ItineraryTrip } from '../../../travel/trips/trip';
import { useTripForItinerary } from '../useTripForItinerary';
import { isTripNearNow } from './tripConditions';

const MINUTE = 60_000;

interface Seen {
  /** What the lists told then: once they tell something else, that is newer. */
  given: string;
  trip: ItineraryTrip;
}

/** The trip as it was last loaded in this run of the app, for whoever opens it again in a tunnel. */
function useLastSeen(given: ItineraryTrip) {
  // Whatever lies there is forgotten with its traveller.
  const { cache } = useSWRConfig();
  const key = unstable_serialize(['live-trip', given.orderId, given.itinerary.id]);
  const getLastSeen = () => {
    const seen = cache.get(key)?.data as Seen | undefined;
    return seen?.given === JSON.stringify(given) ? seen.trip : undefined;
  };
  const keep = (trip: ItineraryTrip) => cache.set(key, { data: { given: JSON.stringify(given), trip } satisfies Seen });
  return { getLastSeen, keep };
}

/**
 * The trip with its newest live times. When it is near, it loads when it is opened, at each return to it and every minute
 * while it is looked at; only a load that the traveller asked for shows. The trip stays until a newer one is there, and when
 * none comes. `given` is what the list of tickets tells now: a trip may have been changed on the web.
 */
export function useLiveTrip(given: ItineraryTrip) {
  const isNear = isTripNearNow(given);
  const { loadableTrip, setIsRefreshing } = useTripForItinerary(given.orderId, given.itinerary.id, isNear);
  const { getLastSeen, keep } = useLastSeen(given);
  const [trip, setTrip] = useState(() => getLastSeen() ?? given);
  const loaded = loadableTrip.state === 'hasValue' ? loadableTrip.content : undefined;
  const [lastLoaded, setLastLoaded] = useState(loaded);
  if (loaded !== lastLoaded) {
    setLastLoaded(loaded);
    if (loaded && isTripSingleTicket(loaded)) setTrip(loaded);
  }
  const keepLoaded = useEffectEvent(keep);
  useEffect(() => {
    if (loaded && isTripSingleTicket(loaded)) keepLoaded(loaded);
  }, [loaded]);

  const told = useMemo(() => JSON.stringify(given), [given]);
  const [lastTold, setLastTold] = useState(told);
  if (told !== lastTold) {
    setLastTold(told);
    // The list may know less of the live times than what was loaded: that loads anew.
    if (!isNear || given.itinerary.id !== trip.itinerary.id) setTrip(given);
  }

  const refreshWhenNear = () => {
    if (isTripNearNow(given)) setIsRefreshing(true);
  };
  const loadNow = useEffectEvent(refreshWhenNear);
  useEffect(() => loadNow(), [told]);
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
