import { useEffect, useState } from 'react';
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { useScreenData } from '../../../core/remoteData/useScreenData';
import { doNothingAndReturnUndefined } from '../../../core/storage/doNothingAndReturnUndefined';
import { fetchRatingDetails, fetchRatingTags } from '../../../travel/taxi/taxiApi';

const events = createAnalyticsEvents('TAXI_SHOW_USER_RATING_ON_STARTUP', 'TAXI_SHOW_USER_RATING_AFTER_TRIP');

/** The ride to rate, and the complaints to choose from. */
export function useRatingDetails(tripId: string, openedFromStart: boolean) {
  const [ride, tryAgain] = useScreenData(() => fetchRatingDetails(tripId), [tripId]);
  const [tags, setTags] = useState<string[]>([]);
  const details = ride.type === 'success' ? ride.body : undefined;
  useEffect(() => {
    fetchRatingTags().then(setTags, doNothingAndReturnUndefined);
    if (!details) return;
    if (openedFromStart) events.TAXI_SHOW_USER_RATING_ON_STARTUP();
    else events.TAXI_SHOW_USER_RATING_AFTER_TRIP();
  }, [details, openedFromStart]);
  return { details, tags, hasFailed: ride.type === 'error', tryAgain };
}
