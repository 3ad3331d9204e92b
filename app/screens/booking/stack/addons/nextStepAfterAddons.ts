import { BookingStackRoute } from '../../../../core/navigation/routes/BookingStackRoute';
import { hasTavoBusOnOffer } from '../../../../travel/legs/isTavoBus';
import type { ItineraryOffer } from '../../../../travel/offers/ItineraryOffer';
import type { BookingDetails } from '../../../../travel/orders/orderRecords';
import { mustHaveName } from '../../contact/contactOfOrder';

interface NextStep {
  route: BookingStackRoute;
  params?: object;
}

/** The step that follows the choice of accommodation and add-ons. */
export function nextStepAfterAddons(order: BookingDetails, offers: ItineraryOffer[], isSweden: boolean): NextStep {
  const wheelchairTravellerRule = order.travellerInformationRules?.requiredWheelchairTraveller;
  if (wheelchairTravellerRule) {
    return { route: BookingStackRoute.WHEELCHAIR_INFORMATION, params: { wheelchairTravellerRule } };
  }
  const isContactWanted = isSweden || mustHaveName(order) || offers.some(hasTavoBusOnOffer);
  if (isContactWanted) return { route: BookingStackRoute.CONTACT_INFORMATION, params: {} };
  return { route: BookingStackRoute.SUMMARY };
}
