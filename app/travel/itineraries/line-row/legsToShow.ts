import type { Leg } from '../../legs/Leg';
import { LegMode } from '../../legs/LegMode';
import { isPublicTransportLeg } from '../../legs/legPredicates';
import { VEHICLES_IN_A_LINE } from '../itineraryRules';

export const getCandidateLegs = (legs: Leg[]): Leg[] =>
  legs.filter(({ mode }) => mode !== LegMode.TRANSFER && mode !== LegMode.AIRPLANE);

/** All legs of a journey with few vehicles; of a longer one those up to the last vehicle that has room. */
export function getLegsToShow(candidates: Leg[], publicTransportLegs: Leg[]): Leg[] {
  if (publicTransportLegs.length <= VEHICLES_IN_A_LINE) return candidates;
  const last = publicTransportLegs[VEHICLES_IN_A_LINE - 1] as Leg;
  return candidates.slice(0, candidates.indexOf(last) + 1);
}

export const getPublicTransportLegs = (legs: Leg[]): Leg[] => legs.filter(isPublicTransportLeg);
