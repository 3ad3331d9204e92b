import { useAlertState } from '../../../components/dialogs/useAlertState';
import { navigationToPreviousStack } from '../../../core/navigation/stackHelpers';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { bookingTexts } from './bookingTexts';

/** Tells that there is no order to go on with, and leads back to the journey. */
export function useExitBooking(): () => void {
  const navigation = useNavigation();
  const { showAlert } = useAlertState();
  return () =>
    showAlert({
      title: bookingTexts('order_or_payment_failed_alert_title'),
      defaultText: bookingTexts('initiate_order_failed_generic_message'),
      onClose: () => navigationToPreviousStack(navigation),
    });
}
