/*
 * Decides from the market, the order's rules and its legs whether the contact step is shown.
 */
import { isTavoBus } from '../../../../travel/legs/isTavoBus';
import { isPublicTransportOriginalLeg } from '../../../../travel/legs/originalLegs';
import type { BookingDetails } from '../../../../travel/orders/orderRecords';
import { getLegsOnOrder } from '../../../../travel/orders/segments';
import { mustHaveName } from '../../contact/contactOfOrder';

/** Whether the contact step is needed before the payment. */
export function needsContactStep(booking: BookingDetails, isSweden: boolean): boolean {
  // One reason is enough. In the search through the legs, the check for public transport must come
  // first, because it narrows the type before the operator is read.
  return (
    isSweden ||
    mustHaveName(booking) ||
    Boolean(booking.travellerInformationRules?.requiredWheelchairTraveller) ||
    getLegsOnOrder(booking).some(
      ({ originalLeg }) => isPublicTransportOriginalLeg(originalLeg) && isTavoBus(originalLeg.operator),
    )
  );
}
