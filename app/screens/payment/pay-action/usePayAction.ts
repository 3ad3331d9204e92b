import { useRef } from 'react';
import { useAlertState } from '../../../components/dialogs/useAlertState';
import { LogSource } from '../../../core/logging/LogSource';
import { remoteLogger } from '../../../core/logging/remoteLogger';
import { tryToResetCurrentTabStack } from '../../../core/navigation/stackHelpers';
import { useNavigation } from '../../../core/navigation/useNavigation';
import type { LocalLoadable } from '../../../core/remoteData/LocalLoadable';
import { toJourneyOrder } from '../../../travel/orders/keptOrders';
import type { BookingDetails } from '../../../travel/orders/orderRecords';
import { useAfterPaymentTasks } from '../../../travel/trips/after-purchase/useAfterPaymentTasks';
import { confirmFreeOrder } from '../outcome/confirmFreeOrder';
import { isFree } from './getPayButtonText';
import { payActionTexts } from './payActionTexts';

/** By card or Swish, or through the national sales platform. */
export type CheckoutKind = 'adyen' | 'entur';

interface PayActionCallbacks {
  /** A free order is confirmed; the way home comes next. */
  onConfirmed?: () => void;
  onStepfareQualified: () => void;
  /** For an end of its own in place of the way home. */
  openReceipt?: ((bookingDetails: BookingDetails) => void) | undefined;
  setProgress?: (progress: LocalLoadable<never>) => void;
}

/** What a press of the pay button leads to. */
export function usePayAction() {
  const navigation = useNavigation();
  const { showAlert } = useAlertState();
  const { performAfterPaymentTasks } = useAfterPaymentTasks();
  const isConfirming = useRef(false);

  /** Confirms an order that costs nothing, and leads home. Never rejects. */
  const handleZeroPaymentOrders = async (
    bookingDetails: BookingDetails,
    { onConfirmed, onStepfareQualified, openReceipt, setProgress }: PayActionCallbacks,
  ): Promise<void> => {
    if (isConfirming.current) return;
    isConfirming.current = true;
    setProgress?.({ state: 'loading' });
    try {
      await confirmFreeOrder(toJourneyOrder(bookingDetails), bookingDetails.user);
      if (bookingDetails.stepfareBookingDetails?.isQualifiedForStepfare) onStepfareQualified();
      // A receipt belongs to its purchase. Whoever has left that finds the ticket at home.
      if (openReceipt && navigation.isFocused()) {
        openReceipt(bookingDetails);
        return;
      }
      onConfirmed?.();
      tryToResetCurrentTabStack(navigation);
      await performAfterPaymentTasks(navigation, undefined, bookingDetails);
    } catch (error) {
      remoteLogger.error(LogSource.PAYMENT, 'confirmZeroPayment failed', error);
      showAlert({ defaultText: payActionTexts('initiate_order_failed_generic_message'), error });
    } finally {
      isConfirming.current = false;
      setProgress?.({ state: 'hasNoValue' });
    }
  };

  return {
    handleZeroPaymentOrders,
    /** Opens a checkout, unless there is nothing to pay. */
    handlePayInitiated(
      bookingDetails: BookingDetails,
      { openCheckout, ...callbacks }: PayActionCallbacks & { openCheckout: (kind: CheckoutKind) => void },
    ): void {
      if (!bookingDetails.order) return; // a renewed order comes unchecked
      if (isFree(bookingDetails)) void handleZeroPaymentOrders(bookingDetails, callbacks);
      else openCheckout(bookingDetails.useNewCheckout ? 'adyen' : 'entur');
    },
  };
}
