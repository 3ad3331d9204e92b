import { useEffect, useEffectEvent, useMemo, useState } from 'react';
import { unstable_serialize, useSWRConfig } from 'swr';
import { useKeepFresh } from '../../../core/lifecycle/useKeepFresh';
import { isTripSingleTicket } from '../../../travel/trips/itemKinds';
import type { ItineraryTrip } from '../../../travel/trips/trip';
import { useTripForItinerary } from '../useTripForItinerary';
import { isTripNearNow } from './tripRules';

const MINUTE = 60_000;

interface Seen {
  /** The trip in the lists at that time. If the lists have changed since, they are newer. */
  given: string;
  trip: ItineraryTrip;
}

/** The last loaded version of the trip, in memory only. Helps when it is opened again without a network. */
function useLastSeen(given: ItineraryTrip) {
  // SWR's cache is cleared when the traveller signs out.
  const { cache } = useSWRConfig();
  const key = unstable_serialize(['live-trip', given.orderId, given.itinerary.id]);
  const getLastSeen = () => {
    const seen = cache.get(key)?.data as Seen | undefined;
    return seen?.given === toText(given) ? seen.trip : undefined;
  };
  const keep = (trip: ItineraryTrip) => cache.set(key, { data: { given: toText(given), trip } satisfies Seen });
  return { getLastSeen, keep };
}

/** For comparing versions of a trip. `isStepfare` is left out, because it is added later and from another source. */
const toText = (given: ItineraryTrip) => JSON.stringify({ ...given, isStepfare: undefined });

/**
 * The trip with live times. While near, it reloads when opened, on return and every minute; only a refresh by the
 * traveller shows the spinner. A newer version in the lists replaces it, because trips can be changed on the web.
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
    // Keeps the live times until the reload that follows.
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
