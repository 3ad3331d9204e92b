import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { TicketsStackRoute } from '../../../core/navigation/routes/TicketsStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { myTripsTexts } from '../../../travel/trips/myTripsTexts';
import type { Trip } from '../../../travel/trips/trip';
import { ContactCustomerServiceToCancel } from '../cancel-trip/ContactCustomerServiceToCancel';
import { RefundOptionsView } from '../cancel-trip/RefundOptionsView';
import { useCustomerServiceUrl } from '../cancel-trip/useCustomerServiceUrl';
import type { RefundOptions } from '../refunds/refundRecords';

const analyticsEvents = createAnalyticsEvents('CANCEL_ORDER', 'CANCEL_ORDER_EXIT_REFUND_OPTIONS');

interface CancelOrderParams {
  trip: Trip;
  refundOptions: RefundOptions;
}

/** What a traveller gets back for a whole order, before it is cancelled. */
export function CancelOrderScreen() {
  const navigation = useNavigation();
  const { trip, refundOptions } = useRouteParams<CancelOrderParams>();
  const customerServiceUrl = useCustomerServiceUrl();
  if (!trip || !refundOptions) return <ContactCustomerServiceToCancel customerServiceUrl={customerServiceUrl} />;
  const cancel = () => {
    navigation.navigate(TicketsStackRoute.CANCEL_ORDER_RESULT, { orderId: trip.orderId });
    analyticsEvents.CANCEL_ORDER();
  };
  const close = () => {
    navigation.goBack();
    analyticsEvents.CANCEL_ORDER_EXIT_REFUND_OPTIONS();
  };
  return (
    <RefundOptionsView
      trip={trip}
      refundOptions={refundOptions}
      onPressCancelTrip={cancel}
      onPressGoBack={close}
      customerServiceUrl={customerServiceUrl}
      cancelText={myTripsTexts('cancel')}
    />
  );
}
