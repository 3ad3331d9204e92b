import moment from 'moment-timezone';
import { getSearchedEnds } from '../../../travel/places/journeyEnds';
import { JourneyType } from '../../../travel/search/journeyState';
import { createPredefinedTravelPlannerSearchQuery } from '../../../travel/search/predefinedQueries';
import type { TravelPlannerSearchQuery } from '../../../travel/search/searchQuery';
import type { BoughtItinerary } from '../../../travel/trips/trip';

/** A return journey after the arrival. Undefined if the stations' positions are unknown. */
export function getReturnTripQuery(itinerary: BoughtItinerary): TravelPlannerSearchQuery | undefined {
  const { from, to } = getSearchedEnds(itinerary);
  if (!from || !to) return undefined;
  return createPredefinedTravelPlannerSearchQuery(to, from, {
    type: JourneyType.SingleTrip,
    departureSearchTime: { type: 'departAfter', datetime: moment.max(moment(itinerary.arrivalTime), moment()) },
  });
}
