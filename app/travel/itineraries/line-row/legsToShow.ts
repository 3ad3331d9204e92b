import type { Leg } from '../../legs/Leg';
import { LegMode } from '../../legs/LegMode';
import { isPublicTransportLeg } from '../../legs/legPredicates';

const MOST_VEHICLES = 2;

export const getCandidateLegs = (legs: Leg[]): Leg[] =>
  legs.filter(({ mode }) => mode !== LegMode.TRANSFER && mode !== LegMode.AIRPLANE);

/** All legs of a journey with up to two vehicles; of a longer one those up to the second vehicle. */
export function getLegsToShow(candidates: Leg[], publicTransportLegs: Leg[]): Leg[] {
  if (publicTransportLegs.length <= MOST_VEHICLES) return candidates;
  const last = publicTransportLegs[MOST_VEHICLES - 1] as Leg;
  return candidates.slice(0, candidates.indexOf(last) + 1);
}

export const getPublicTransportLegs = (legs: Leg[]): Leg[] => legs.filter(isPublicTransportLeg);
