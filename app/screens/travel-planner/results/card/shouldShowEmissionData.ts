import type { ItineraryV2 } from '../../../../travel/itineraries/itineraryV2';
import { LegMode } from '../../../../travel/legs/LegMode';
import { isPublicTransportLeg } from '../../../../travel/legs/legPredicates';
import { calculateDistance } from '../../../../travel/places/position/calculateDistance';
import { travelPlannerRules } from '../../travelPlannerRules';

export const includesOnlyTavoOperatedLegs = ({ legs }: ItineraryV2): boolean =>
  legs.filter(isPublicTransportLeg).every(({ operator }) => operator.name.includes('Tavo'));

/** Whether all rides are by bus, or all by train. */
export function isSingleModalityItinerary({ legs }: ItineraryV2): boolean {
  const rides = legs.filter(isPublicTransportLeg);
  return [LegMode.BUS, LegMode.TRAIN].some((mode) => rides.every((ride) => ride.mode === mode));
}

/** Emissions are known only for this operator's long journeys by bus or train alone. */
export const shouldShowEmissionData = (itinerary: ItineraryV2): boolean =>
  calculateDistance(itinerary.from.location, itinerary.to.location) > travelPlannerRules.kilometresWithoutEmissions &&
  isSingleModalityItinerary(itinerary) &&
  includesOnlyTavoOperatedLegs(itinerary);
