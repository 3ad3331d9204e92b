import { extraZonesRoutes } from './booking/extraZones.ts';
import { flexTicketSalesRoutes } from './booking/flexTicketSales.ts';
import { offerRoutes } from './booking/offers.ts';
import { orderRoutes } from './booking/orders.ts';
import { renewalRoutes } from './booking/renewals.ts';
import { seasonTicketRoutes } from './booking/seasonTickets.ts';
import { seatMapPageRoutes } from './booking/seatMapPage.ts';
import { seatRoutes } from './booking/seatRoutes.ts';
import { stepfareRoutes } from './booking/stepfareRoutes.ts';
import { zoneTicketRoutes } from './booking/zoneTickets.ts';
import { claimRoutes } from './claims/claimRoutes.ts';
import { controlRoutes } from './control.ts';
import { rollingDiscountRoutes } from './discounts/rollingDiscounts.ts';
import { contractRoutes } from './id-tickets/contracts.ts';
import { tokenServiceRoutes } from './id-tickets/tokens.ts';
import { authorizeRoutes } from './identity/authorize.ts';
import { tokenRoutes } from './identity/tokens.ts';
import { placeRoutes } from './location/places.ts';
import { zoneRoutes } from './location/zones.ts';
import { emissionRoutes } from './loyalty/emissions.ts';
import { mediaRoutes } from './loyalty/media.ts';
import { membershipRoutes } from './loyalty/membership.ts';
import { poiRoutes } from './map/pois.ts';
import { tileRoutes } from './map/tiles.ts';
import { giftCardRoutes } from './orders/giftCards.ts';
import { agreementRoutes } from './payment/agreementRoutes.ts';
import { checkoutRoutes } from './payment/checkoutRoutes.ts';
import { paymentRoutes } from './payment/paymentRoutes.ts';
import { availableLineRoutes } from './push/availableLines.ts';
import { pushMessageRoutes } from './push/pushMessages.ts';
import { subscriptionRoutes } from './push/subscriptions.ts';
import type { Routes } from './router.ts';
import { reservationRoutes } from './seat-reservations/reservationRoutes.ts';
import { taxiRoutes } from './taxi/taxiRoutes.ts';
import { flexTicketRoutes } from './tickets/flexTickets.ts';
import { olderTicketRoutes } from './tickets/olderTicketRoutes.ts';
import { pastTripRoutes } from './tickets/pastTrips.ts';
import { refundRoutes } from './tickets/refunds.ts';
import { ticketActionRoutes } from './tickets/ticketActions.ts';
import { tripRoutes } from './tickets/trips.ts';
import { alternativeRoutes } from './travel/alternatives.ts';
import { fillRateRoutes } from './travel/fillRate.ts';
import { refreshRoutes } from './travel/refreshItineraries.ts';
import { searchRoutes } from './travel/search.ts';
import { serviceJourneyRoutes } from './travel/serviceJourney.ts';
import { stationListRoutes } from './travel/stationList.ts';
import { stopPlaceJourneyRoutes } from './travel/stopPlaceJourneys.ts';
import { swedishDeviationRoutes } from './travel/swedishDeviations.ts';
import { trainPositionRoutes } from './travel/trainPositions.ts';
import { consentRoutes } from './user/consents.ts';
import { customerSegmentRoutes } from './user/customerSegment.ts';
import { deletionRoutes } from './user/deletion.ts';
import { favoriteRoutes } from './user/favorites.ts';
import { feedbackRoutes } from './user/feedback.ts';
import { installationRoutes } from './user/installations.ts';
import { myPlacesRoutes } from './user/myPlaces.ts';
import { preferenceRoutes } from './user/preferences.ts';
import { profileRoutes } from './user/profile.ts';
import { tickerMessageRoutes } from './user/tickerMessages.ts';
import { travellerRoutes } from './user/travellers.ts';
import { versionCheckRoutes } from './user/versionCheck.ts';
import { websiteRoutes } from './website.ts';

export const routes: Routes = {
  ...controlRoutes,
  ...authorizeRoutes,
  ...tokenRoutes,
  ...profileRoutes,
  ...consentRoutes,
  ...preferenceRoutes,
  ...deletionRoutes,
  ...installationRoutes,
  ...tickerMessageRoutes,
  ...feedbackRoutes,
  ...versionCheckRoutes,
  ...placeRoutes,
  ...travellerRoutes,
  ...myPlacesRoutes,
  ...favoriteRoutes,
  ...searchRoutes,
  ...alternativeRoutes,
  ...fillRateRoutes,
  ...refreshRoutes,
  ...serviceJourneyRoutes,
  ...stopPlaceJourneyRoutes,
  ...stationListRoutes,
  ...offerRoutes,
  ...flexTicketSalesRoutes,
  ...flexTicketRoutes,
  ...orderRoutes,
  ...seatRoutes,
  ...zoneTicketRoutes,
  ...seasonTicketRoutes,
  ...renewalRoutes,
  ...extraZonesRoutes,
  ...zoneRoutes,
  ...agreementRoutes, // must come before the pages of other payments
  ...checkoutRoutes,
  ...paymentRoutes,
  ...giftCardRoutes,
  ...tokenServiceRoutes,
  ...contractRoutes,
  ...pastTripRoutes, // must come before the route for a single trip
  ...tripRoutes,
  ...ticketActionRoutes,
  ...refundRoutes,
  ...claimRoutes,
  ...pushMessageRoutes,
  ...availableLineRoutes,
  ...subscriptionRoutes,
  ...customerSegmentRoutes,
  ...stepfareRoutes,
  ...rollingDiscountRoutes,
  ...olderTicketRoutes,
  ...seatMapPageRoutes, // must come before the website's other pages
  ...websiteRoutes,
  ...tileRoutes,
  ...poiRoutes,
  ...trainPositionRoutes,
  ...swedishDeviationRoutes,
  ...taxiRoutes,
  ...reservationRoutes,
  ...membershipRoutes,
  ...emissionRoutes,
  ...mediaRoutes,
};
