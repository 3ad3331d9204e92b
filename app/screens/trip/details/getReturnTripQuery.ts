import moment from 'moment-timezone';
import { mapItineraryV2PlaceToSelectablePlace } from '../../../travel/places/mapItineraryV2PlaceToSelectablePlace';
import { JourneyType } from '../../../travel/search/journeyState';
import { createPredefinedTravelPlannerSearchQuery } from '../../../travel/search/predefinedQueries';
import type { TravelPlannerSearchQuery } from '../../../travel/search/searchQuery';
import type { BoughtItinerary } from '../../../travel/trips/trip';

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
