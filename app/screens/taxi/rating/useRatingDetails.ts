import { useEffect, useState } from 'react';
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { fetchRatingDetails, fetchRatingTags } from '../../../travel/taxi/taxiApi';
import type { TaxiRatingDetails } from '../../../travel/taxi/taxiTrip';

const events = createAnalyticsEvents('TAXI_SHOW_USER_RATING_ON_STARTUP', 'TAXI_SHOW_USER_RATING_AFTER_TRIP');

/** The ride that is to be rated, and what can be said of it. */
export function useRatingDetails(tripId: string, openedFromStart: boolean) {
  const [details, setDetails] = useState<TaxiRatingDetails>();
  const [tags, setTags] = useState<string[]>([]);
  const [hasFailed, setHasFailed] = useState(false);
  const [attempt, setAttempt] = useState(0);

  // Each attempt asks anew.
  useEffect(() => {
    let isWanted = true;
    setHasFailed(false);
    fetchRatingDetails(tripId).then(
      (found) => isWanted && setDetails(found),
      () => isWanted && setHasFailed(true),
    );
    return () => {
      isWanted = false;
    };
  }, [tripId, attempt]);

  useEffect(() => {
    fetchRatingTags().then(setTags, () => {});
    if (!details) return;
    if (openedFromStart) events.TAXI_SHOW_USER_RATING_ON_STARTUP();
    else events.TAXI_SHOW_USER_RATING_AFTER_TRIP();
  }, [details, openedFromStart]);

  return { details, tags, hasFailed, tryAgain: () => setAttempt((count) => count + 1) };
}
