import type { ItineraryV2 } from '../../../../travel/itineraries/itineraryV2';
import { LegMode } from '../../../../travel/legs/LegMode';
import { isPublicTransportLeg } from '../../../../travel/legs/legPredicates';
import { calculateDistance } from '../../../../travel/places/position/calculateDistance';
import { travelPlannerRules } from '../../travelPlannerRules';

export const includesOnlyTavoOperatedLegs = ({ legs }: ItineraryV2): boolean =>
  legs.filter(isPublicTransportLeg).every(({ operator }) => operator.name.includes('Tavo'));

/** Whether it is made by nothing but buses, or nothing but trains. */
export function isSingleModalityItinerary({ legs }: ItineraryV2): boolean {
  const rides = legs.filter(isPublicTransportLeg);
  return [LegMode.BUS, LegMode.TRAIN].some((mode) => rides.every((ride) => ride.mode === mode));
}

/** Emissions are known for the operator's own long journeys. */
export const shouldShowEmissionData = (itinerary: ItineraryV2): boolean =>
  calculateDistance(itinerary.from.location, itinerary.to.location) > travelPlannerRules.kilometresWithoutEmissions &&
  isSingleModalityItinerary(itinerary) &&
  includesOnlyTavoOperatedLegs(itinerary);
