import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { TicketsStackRoute } from '../../../core/navigation/routes/TicketsStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { useUserId } from '../../../core/session/userIdAtom';
import type { Trip } from '../../../travel/trips/trip';
import { CancelTripContainer } from '../cancel-trip/CancelTripContainer';
import { ContactCustomerServiceToCancel } from '../cancel-trip/ContactCustomerServiceToCancel';
import { cancelTripTexts } from '../cancel-trip/cancelTripTexts';
import { useCustomerServiceUrl } from '../cancel-trip/useCustomerServiceUrl';

const analyticsEvents = createAnalyticsEvents('CANCEL_ORDER', 'CANCEL_ORDER_EXIT_REFUND_OPTIONS');

/** Shows the refund for a whole order before it is cancelled. */
export function CancelOrderScreen() {
  const navigation = useNavigation();
  const { trip } = useRouteParams<{ trip: Trip }>();
  const userId = useUserId();
  const customerServiceUrl = useCustomerServiceUrl();
  if (!trip || !userId) return <ContactCustomerServiceToCancel customerServiceUrl={customerServiceUrl} />;
  const cancel = () => {
    navigation.navigate(TicketsStackRoute.CANCEL_ORDER_RESULT, { orderId: trip.orderId });
    analyticsEvents.CANCEL_ORDER();
  };
  const close = () => {
    navigation.goBack();
    analyticsEvents.CANCEL_ORDER_EXIT_REFUND_OPTIONS();
  };
  return (
    <CancelTripContainer
      trip={trip}
      userId={userId}
      onPressCancelTrip={cancel}
      onPressGoBack={close}
      customerServiceUrl={customerServiceUrl}
      cancelText={cancelTripTexts('cancel')}
    />
  );
}
