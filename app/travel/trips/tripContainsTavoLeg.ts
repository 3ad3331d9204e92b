import { isPublicTransportLeg } from '../legs/legPredicates';
import type { Trip } from './trip';

const OWN_AUTHORITY = 'Tavo';

/** Whether the app's own operator is responsible for any part of the trip. */
export const tripContainsTavoLeg = ({ itinerary }: Trip): boolean =>
  itinerary?.legs.some((leg) => isPublicTransportLeg(leg) && leg.authority?.name === OWN_AUTHORITY) ?? false;
