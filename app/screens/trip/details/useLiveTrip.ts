import { useEffect, useEffectEvent, useMemo, useState } from 'react';
import { unstable_serialize, useSWRConfig } from 'swr';
import { useKeepFresh } from '../../../core/lifecycle/useKeepFresh';
import { isTripSingleTicket } from '../../../travel/trips/itemKinds';
import type { ItineraryTrip } from '../../../travel/trips/trip';
import { useTripForItinerary } from '../useTripForItinerary';
import { isTripNearNow } from './tripRules';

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
    return seen?.given === toText(given) ? seen.trip : undefined;
  };
  const keep = (trip: ItineraryTrip) => cache.set(key, { data: { given: toText(given), trip } satisfies Seen });
  return { getLastSeen, keep };
}

/** Equal as long as the lists tell the same. The mark of a discount period comes later, and from elsewhere. */
const toText = (given: ItineraryTrip) => JSON.stringify({ ...given, isStepfare: undefined });

/**
 * The trip with its newest live times. When it is near, it loads when it is opened, at each return to it and every minute
 * while it is looked at; only a load that the traveller asked for shows. The trip stays until a newer one is there, and when
 * none comes. What the lists tell anew is newer: seats and trains are changed on the web.
 */
export function useLiveTrip(given: ItineraryTrip) {
  const isNear = isTripNearNow(given);
  const { loadableTrip, setIsRefreshing } = useTripForItinerary(given.orderId, given.itinerary.id, isNear);
  const { getLastSeen, keep } = useLastSeen(given);
  const answer = loadableTrip.state === 'hasValue' ? loadableTrip.content : undefined;
  const loaded = answer && isTripSingleTicket(answer) ? answer : undefined;
  const listed = useMemo(() => toText(given), [given]);
  const [shown, setShown] = useState(() => ({ trip: getLastSeen() ?? given, listed, loaded }));
  if (listed !== shown.listed) {
    // What is live stays until the load that follows.
    const isLive = isNear && shown.loaded?.itinerary.id === given.itinerary.id;
    setShown({ ...shown, trip: isLive ? shown.trip : given, listed });
  } else if (loaded && loaded !== shown.loaded) setShown({ trip: loaded, listed, loaded });
  const keepLoaded = useEffectEvent(keep);
  useEffect(() => {
    if (loaded) keepLoaded(loaded);
  }, [loaded]);

  const refreshWhenNear = () => {
    if (isTripNearNow(given)) setIsRefreshing(true);
  };
  const loadFirst = useEffectEvent(refreshWhenNear);
  useEffect(() => loadFirst(), [listed]);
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
  return { trip: shown.trip, isRefreshing: isLoading && isAskedByTraveller, refresh };
}
