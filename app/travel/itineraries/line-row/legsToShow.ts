import type { Leg } from '../../legs/Leg';
import { LegMode } from '../../legs/LegMode';
import { isPublicTransportLeg } from '../../legs/legPredicates';
import { itineraryRules } from '../itineraryRules';

export const getCandidateLegs = (legs: Leg[]): Leg[] =>
  legs.filter(({ mode }) => mode !== LegMode.TRANSFER && mode !== LegMode.AIRPLANE);

/** All legs of a journey with few vehicles; otherwise the legs up to the last vehicle that fits. */
export function getLegsToShow(candidates: Leg[], publicTransportLegs: Leg[]): Leg[] {
  if (publicTransportLegs.length <= itineraryRules.vehiclesInLine) return candidates;
  const last = publicTransportLegs[itineraryRules.vehiclesInLine - 1] as Leg;
  return candidates.slice(0, candidates.indexOf(last) + 1);
}

export const getPublicTransportLegs = (legs: Leg[]): Leg[] => legs.filter(isPublicTransportLeg);
