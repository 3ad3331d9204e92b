import { useEffect } from 'react';
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { useScreenData } from '../../../core/remoteData/useScreenData';
import { fetchRatingDetails, fetchRatingTags } from '../../../travel/taxi/taxiApi';

const events = createAnalyticsEvents('TAXI_SHOW_USER_RATING_ON_STARTUP', 'TAXI_SHOW_USER_RATING_AFTER_TRIP');

/** The ride that is to be rated, and what can be said of it. */
export function useRatingDetails(tripId: string, openedFromStart: boolean) {
  const [ride, tryAgain] = useScreenData(() => fetchRatingDetails(tripId), [tripId]);
  const [tags] = useScreenData(fetchRatingTags);
  const details = ride.type === 'success' ? ride.body : undefined;
  const isShown = details !== undefined;
  useEffect(() => {
    if (!isShown) return;
    if (openedFromStart) events.TAXI_SHOW_USER_RATING_ON_STARTUP();
    else events.TAXI_SHOW_USER_RATING_AFTER_TRIP();
  }, [isShown, openedFromStart]);
  return { details, tags: tags.type === 'success' ? tags.body : [], hasFailed: ride.type === 'error', tryAgain };
}
