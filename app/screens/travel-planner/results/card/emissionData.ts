import { LegMode } from '../../../../core/travel/LegMode';
import { isPublicTransportLeg } from '../../../../core/travel/legPredicates';
import { calculateDistance } from '../../../places/position/calculateDistance';
import type { ItineraryV2 } from '../../api/itineraryV2';

const LEAST_KILOMETRES = 150;

export const includesOnlyTavoOperatedLegs = ({ legs }: ItineraryV2): boolean =>
  legs.filter(isPublicTransportLeg).every(({ operator }) => operator.name.includes('Tavo'));

/** Whether it is made by nothing but buses, or nothing but trains. */
export function isSingleModalityItinerary({ legs }: ItineraryV2): boolean {
  const rides = legs.filter(isPublicTransportLeg);
  return [LegMode.BUS, LegMode.TRAIN].some((mode) => rides.every((ride) => ride.mode === mode));
}

/** Emissions are known for the operator's own long journeys. */
export const shouldShowEmissionData = (itinerary: ItineraryV2): boolean =>
  calculateDistance(itinerary.from.location, itinerary.to.location) > LEAST_KILOMETRES &&
  isSingleModalityItinerary(itinerary) &&
  includesOnlyTavoOperatedLegs(itinerary);
