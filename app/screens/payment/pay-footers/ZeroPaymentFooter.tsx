import { useState } from 'react';
import type { ViewProps } from 'react-native';
import { isLoading, type LocalLoadable } from '../../../core/remoteData/LocalLoadable';
import { Button } from '../../../design-system';
import type { BookingDetails } from '../../../travel/orders/orderRecords';
import { useReloadStepfarePeriods } from '../../../travel/period-discounts/useStepfarePeriods';
import { paymentTexts } from '../drawer/paymentTexts';
import { usePayAction } from '../pay-action/usePayAction';
import { PinnedFooter } from './PinnedFooter';

interface ZeroPaymentFooterProps {
  bookingDetails: BookingDetails;
  orderIsLoading: boolean;
  onLayout?: ViewProps['onLayout'];
}

/** Completes an order that costs nothing. */
export function ZeroPaymentFooter({ bookingDetails, orderIsLoading, onLayout }: ZeroPaymentFooterProps) {
  const { handleZeroPaymentOrders } = usePayAction();
  const reloadStepfarePeriods = useReloadStepfarePeriods();
  const [progress, setProgress] = useState<LocalLoadable<never>>({ state: 'hasNoValue' });
  return (
    <PinnedFooter onLayout={onLayout}>
      <Button
        variant="primary"
        size="lg"
        isLoading={orderIsLoading || isLoading(progress)}
        onPress={() =>
          handleZeroPaymentOrders(bookingDetails, { onStepfareQualified: reloadStepfarePeriods, setProgress })
        }
      >
        {paymentTexts('order')}
      </Button>
    </PinnedFooter>
  );
}
