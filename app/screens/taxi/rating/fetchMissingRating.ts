import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { inTime } from '../../../core/lifecycle/inTime';
import { fetchLastUnratedTrip } from '../../../travel/taxi/taxiApi';
import type { TaxiRatingDetails } from '../../../travel/taxi/taxiTrip';
import { hasRecentTaxiTrip } from '../order/lastTaxiTrip';

const events = createAnalyticsEvents('TAXI_SHOW_USER_RATING_ON_STARTUP');

/** Milliseconds. Later the question could cover the ticket that an inspector wants to see: it waits for the next start. */
const PATIENCE = 5000;

/** The ride of the last days that has no rating yet. Never rejects. */
export async function fetchMissingRating(): Promise<TaxiRatingDetails | undefined> {
  if (!(await hasRecentTaxiTrip())) return undefined;
  const answer = await inTime(fetchLastUnratedTrip(), PATIENCE).catch(() => undefined);
  if (!answer?.includesUnratedTrip) return undefined;
  events.TAXI_SHOW_USER_RATING_ON_STARTUP();
  return answer.tripRatingDetails;
}
