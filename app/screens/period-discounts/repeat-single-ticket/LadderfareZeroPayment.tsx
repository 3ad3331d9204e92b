import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAlertState } from '../../../components/dialogs/useAlertState';
import { Column } from '../../../components/layout/Column';
import { useOneAtATime } from '../../../core/lifecycle/useOneAtATime';
import { LogSource } from '../../../core/logging/LogSource';
import { remoteLogger } from '../../../core/logging/remoteLogger';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { Button } from '../../../design-system/Button';
import { useTheme } from '../../../design-system/OrbelProvider';
import { findOrderEnd } from '../../../travel/orders/findOrderEnd';
import { toJourneyOrder } from '../../../travel/orders/keptOrders';
import type { BookingDetails } from '../../../travel/orders/orderRecords';
import { confirmFreeOrder } from '../../payment/outcome/confirmFreeOrder';
import { repeatSingleTicketTexts as text } from './repeatSingleTicketTexts';

interface LadderfareZeroPaymentProps {
  bookingDetails: BookingDetails;
  /** True while the order is being changed. */
  isWaiting: boolean;
  onSuccess: () => Promise<void>;
}

/** Confirms an order that costs nothing. */
export function LadderfareZeroPayment({ bookingDetails, isWaiting, onSuccess }: LadderfareZeroPaymentProps) {
  const { spacing } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const navigation = useNavigation();
  const { showAlert } = useAlertState();
  const { isBusy, run } = useOneAtATime();

  const confirm = async () => {
    try {
      await confirmFreeOrder(toJourneyOrder(bookingDetails), bookingDetails.user);
      await onSuccess();
    } catch (error) {
      remoteLogger.error(LogSource.LADDERFARE, 'Rebuy ladderfare ticket: Failed to complete zero payment', error);
      const end = findOrderEnd(bookingDetails.id);
      showAlert({
        title: text('order_or_payment_failed_alert_title'),
        defaultText: text('prepare_payment_failed_generic_message'),
        error,
        // A new order can only be made on the previous screen.
        onClose: async () => {
          if ((await end) === 'ended' && navigation.isFocused()) navigation.goBack();
        },
      });
    }
  };
  return (
    <Column paddingHorizontal={3} paddingTop={2} style={{ paddingBottom: bottom > 0 ? bottom : spacing[4] }}>
      <Button variant="primary" size="lg" isLoading={isBusy || isWaiting} onPress={() => run(confirm)}>
        {text('order')}
      </Button>
    </Column>
  );
}
