/*
 * Shows an order button for a booking with nothing to pay, so no payment method or drawer is
 * involved. A press sends the booking through `handleZeroPaymentOrders`, and a failure ends in an
 * alert with the button still on the screen for another try.
 */
import type { ViewProps } from 'react-native';
import { useAlertState } from '../../../components/dialogs/useAlertState';
import { PageFooter } from '../../../components/layout/PageFooter';
import { useOneAtATime } from '../../../core/lifecycle/useOneAtATime';
import { Button } from '../../../design-system/Button';
import type { BookingDetails } from '../../../travel/orders/orderRecords';
import { orderTexts } from '../../../travel/orders/orderTexts';
import { payActionTexts } from '../pay-action/payActionTexts';
import { usePayAction } from '../pay-action/usePayAction';

interface ZeroPaymentFooterProps {
  bookingDetails: BookingDetails;
  /** The order is being made or changed. */
  orderIsLoading: boolean;
  onLayout?: ViewProps['onLayout'];
}

/** Completes an order that costs nothing, and leads home. */
export function ZeroPaymentFooter({ bookingDetails, orderIsLoading, onLayout }: ZeroPaymentFooterProps) {
  const { handleZeroPaymentOrders } = usePayAction();
  const { showAlert } = useAlertState();
  const { isBusy, run } = useOneAtATime();

  // `run` wraps the whole request, and its `isBusy` gives the button its loading state. The error
  // is caught inside, so a refusal becomes an alert instead of reaching `run` as a rejection.
  const complete = () =>
    run(() =>
      handleZeroPaymentOrders(bookingDetails, {}).catch((error) =>
        showAlert({ defaultText: orderTexts('create_order'), error }),
      ),
    );
  return (
    <PageFooter onLayout={onLayout}>
      <Button variant="primary" size="lg" isLoading={isBusy || orderIsLoading} onPress={complete}>
        {payActionTexts('order')}
      </Button>
    </PageFooter>
  );
}
