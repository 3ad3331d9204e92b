/*
 * Shows an alert and navigates to the previous stack when it is closed. The texts depend on
 * whether there is a user id.
 */
import { useAlertState } from '../../../components/dialogs/useAlertState';
import { navigationToPreviousStack } from '../../../core/navigation/stackHelpers';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useUserId } from '../../../core/session/userIdAtom';
import { signedOutTexts } from '../../../travel/orders/signedOutTexts';
import { bookingTexts } from './bookingTexts';

/** Tells the traveller that their order is gone, and leads back to the journey. */
export function useLeaveWithoutOrder(): () => void {
  const navigation = useNavigation();
  const { showAlert } = useAlertState();
  // Strictly null: an undefined id gets the texts about a failed order. The returned function
  // keeps the value of its render.
  const isSignedOut = useUserId() === null;
  return () =>
    showAlert({
      title: isSignedOut ? signedOutTexts('title') : bookingTexts('order_or_payment_failed_alert_title'),
      defaultText: isSignedOut ? signedOutTexts('advice') : bookingTexts('initiate_order_failed_generic_message'),
      onClose: () => navigationToPreviousStack(navigation),
    });
}
