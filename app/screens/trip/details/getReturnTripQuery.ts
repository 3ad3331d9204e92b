import moment from 'moment-timezone';
import { mapItineraryV2PlaceToSelectablePlace } from '../../places/selectable-place/mapItineraryV2PlaceToSelectablePlace';
import type { BoughtItinerary } from '../../tickets/model/trip';
import { JourneyType } from '../../travel-planner/search-state/journeyState';
import { createPredefinedTravelPlannerSearchQuery } from '../../travel-planner/search-state/predefinedQueries';
import type { TravelPlannerSearchQuery } from '../../travel-planner/search-state/searchQuery';

/** The way back, once the traveller is there. Nothing when the trip doesn't tell where its ends lie. */
export function getReturnTripQuery({ from, to, arrivalTime }: BoughtItinerary): TravelPlannerSearchQuery | undefined {
  if (!from.location || !to.location) return undefined;
  const origin = mapItineraryV2PlaceToSelectablePlace({ ...from, location: from.location });
  const destination = mapItineraryV2PlaceToSelectablePlace({ ...to, location: to.location });
  return createPredefinedTravelPlannerSearchQuery(destination, origin, {
    type: JourneyType.SingleTrip,
    departureSearchTime: { type: 'departAfter', datetime: moment.max(moment(arrivalTime), moment()) },
  });
}
