import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { isRefusal } from '../../../core/http/TavoError';
import { TripStackRoute } from '../../../core/navigation/routes/TripStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import type { UserProfile } from '../../../core/session/UserProfile';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { ContentLoader } from '../../../design-system/ContentLoader';
import { ErrorOutline30Icon } from '../../../design-system/icons';
import { myTripsTexts } from '../../../travel/trips/myTripsTexts';
import type { ItineraryTrip } from '../../../travel/trips/trip';
import { useRefundOptions } from '../refunds/useRefundOptions';
import { CancellationNotice } from './CancellationNotice';
import { CentredScreen } from './CentredScreen';
import { ContactCustomerServiceToCancel } from './ContactCustomerServiceToCancel';
import { RefundOptionsView } from './RefundOptionsView';
import { useCustomerServiceUrl } from './useCustomerServiceUrl';

const analyticsEvents = createAnalyticsEvents('MY_TRIPS_CANCEL_TRIP', 'MY_TRIPS_EXIT_REFUND_OPTIONS');

interface CancelTripParams {
  trip: ItineraryTrip;
  userProfile?: UserProfile;
}

/** What a traveller gets back for a trip, before it is cancelled. */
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
      userProfile={userProfile}
      handleNavigateToCancelTripResult={handleNavigateToCancelTripResult}
      onGoBack={goBack}
      customerServiceUrl={customerServiceUrl}
    />
  );
}

interface CancelTripContainerProps extends Required<CancelTripParams> {
  handleNavigateToCancelTripResult: () => void;
  onGoBack: () => void;
  customerServiceUrl: string;
}

function CancelTripContainer({
  trip,
  userProfile,
  handleNavigateToCancelTripResult,
  onGoBack,
  customerServiceUrl,
}: CancelTripContainerProps) {
  const [options, load] = useRefundOptions(trip, userProfile.userId);
  if (options.type === 'success') {
    return (
      <RefundOptionsView
        trip={trip}
        refundOptions={options.body}
        onPressCancelTrip={handleNavigateToCancelTripResult}
        onPressGoBack={onGoBack}
        customerServiceUrl={customerServiceUrl}
        cancelText={myTripsTexts('cancel_trip')}
      />
    );
  }
  if (options.type !== 'error') {
    return (
      <CentredScreen>
        <ContentLoader />
      </CentredScreen>
    );
  }
  if (isRefusal(options.error)) return <ContactCustomerServiceToCancel customerServiceUrl={customerServiceUrl} />;
  return (
    <CentredScreen>
      <CancellationNotice
        icon={<ErrorOutline30Icon width={60} height={60} />}
        heading={myTripsTexts('refund_options_unavailable')}
      >
        {myTripsTexts('refund_options_unavailable_advice')}
      </CancellationNotice>
      <Box marginTop={5}>
        <Button variant="primary" size="lg" onPress={load}>
          {myTripsTexts('try_again')}
        </Button>
      </Box>
    </CentredScreen>
  );
}
