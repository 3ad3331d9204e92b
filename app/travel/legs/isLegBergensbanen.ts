import type { Leg } from './Leg';
import { isPublicTransportLeg } from './legPredicates';

const BERGENSBANEN = 'QRG:Line:41';

/** Whether the line is Bergensbanen, between Oslo and Bergen. */
export const isLegBergensbanen = (serviceLineId?: string | null): boolean => serviceLineId === BERGENSBANEN;

export const runsOnBergensbanen = (leg: Leg): boolean =>
  isPublicTransportLeg(leg) && isLegBergensbanen(leg.line.serviceLineId);
