import type { Leg } from '../../legs/Leg';
import { isPublicTransportLeg, isTrainLeg } from '../../legs/legPredicates';

const OWN_AUTHORITY = 'Tavo';

const isTavoTrain = (leg: Leg): boolean => isTrainLeg(leg) && leg.authority?.name === OWN_AUTHORITY;

/** Whether any leg is a train of the app's own operator: only these trains have a live position. */
export const isAnyLegTavoTrain = (legs: Leg[]): boolean => legs.some(isTavoTrain);

export const tripConsistingOfTavoTrainAndOtherTransport = (legs: Leg[]): boolean =>
  isAnyLegTavoTrain(legs) && legs.some((leg) => isPublicTransportLeg(leg) && !isTavoTrain(leg));
