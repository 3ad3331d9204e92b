import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { fetchLastUnratedTrip } from '../../../travel/taxi/taxiApi';
import type { TaxiRatingDetails } from '../../../travel/taxi/taxiTrip';
import { hasRecentTaxiTrip } from '../order/lastTaxiTrip';

const events = createAnalyticsEvents('TAXI_SHOW_USER_RATING_ON_STARTUP');

/** A ride from the last few days without a rating. Never rejects. */
export async function fetchMissingRating(): Promise<TaxiRatingDetails | undefined> {
  if (!(await hasRecentTaxiTrip())) return undefined;
  const answer = await fetchLastUnratedTrip().catch(() => undefined);
  if (!answer?.includesUnratedTrip) return undefined;
  events.TAXI_SHOW_USER_RATING_ON_STARTUP();
  return answer.tripRatingDetails;
}
