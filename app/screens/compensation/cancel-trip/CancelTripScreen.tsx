import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { TripStackRoute } from '../../../core/navigation/routes/TripStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import type { UserProfile } from '../../../core/session/UserProfile';
import { myTripsTexts } from '../../../travel/trips/myTripsTexts';
import type { ItineraryTrip } from '../../../travel/trips/trip';
import { CancelTripContainer } from './CancelTripContainer';
import { ContactCustomerServiceToCancel } from './ContactCustomerServiceToCancel';
import { useCustomerServiceUrl } from './useCustomerServiceUrl';

const analyticsEvents = createAnalyticsEvents('MY_TRIPS_CANCEL_TRIP', 'MY_TRIPS_EXIT_REFUND_OPTIONS');

interface CancelTripParams {
  trip: ItineraryTrip;
  userProfile?: UserProfile;
}

/** Shows the refund for a trip before it is cancelled. */
export function CancelTripScreen() {
  const navigation = useNavigation();
  const { trip, userProfile } = useRouteParams<CancelTripParams>();
  const customerServiceUrl = useCustomerServiceUrl();
  if (!trip || !userProfile) return <ContactCustomerServiceToCancel customerServiceUrl={customerServiceUrl} />;
  const handleNavigateToCancelTripResult = () => {
    const tripId = { orderId: trip.orderId, itineraryId: trip.itinerary.id };
    navigation.navigate(TripStackRoute.CANCEL_TRIP_RESULT, tripId);
    analyticsEvents.MY_TRIPS_CANCEL_TRIP();
  };
  const goBack = () => {
    navigation.goBack();
    analyticsEvents.MY_TRIPS_EXIT_REFUND_OPTIONS();
  };
  return (
    <CancelTripContainer
      trip={trip}
      userId={userProfile.userId}
      onPressCancelTrip={handleNavigateToCancelTripResult}
      onPressGoBack={goBack}
      customerServiceUrl={customerServiceUrl}
      cancelText={myTripsTexts('cancel_trip')}
    />
  );
}
