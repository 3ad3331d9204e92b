import { useOneAtATime } from '../../../core/lifecycle/useOneAtATime';
import { LogSource } from '../../../core/logging/LogSource';
import { remoteLogger } from '../../../core/logging/remoteLogger';
import { tryToResetCurrentTabStack } from '../../../core/navigation/stackHelpers';
import { useNavigation } from '../../../core/navigation/useNavigation';
import type { LocalLoadable } from '../../../core/remoteData/LocalLoadable';
import { toJourneyOrder } from '../../../travel/orders/keptOrders';
import type { BookingDetails, OrderUserInfo } from '../../../travel/orders/orderRecords';
import { useAfterPaymentTasks } from '../../../travel/trips/after-purchase/useAfterPaymentTasks';
import { confirmFreeOrder } from '../outcome/confirmFreeOrder';
import { isPossiblyPaid } from '../outcome/isPossiblyPaid';
import { payActionTexts } from './payActionTexts';
import { type PurchaseSteps, payOrConfirm } from './payOrConfirm';

/** `adyen` takes cards and Swish, `entur` is the national sales platform. */
export type CheckoutKind = 'adyen' | 'entur';

interface ZeroPaymentCallbacks {
  /** Defaults to the buyer in the order. */
  buyer?: OrderUserInfo;
  /** A free order is confirmed, and the app is about to return home. */
  onConfirmed?: () => void;
  /** Opens a receipt instead of returning home. */
  openReceipt?: ((bookingDetails: BookingDetails) => void) | undefined;
}

interface PayActionCallbacks
  extends ZeroPaymentCallbacks,
    Pick<PurchaseSteps<BookingDetails>, 'prepare' | 'showNewPrice' | 'openMissingStep'> {
  openCheckout: (kind: CheckoutKind) => void;
  /** Shows what went wrong. If the order has ended, it also leads to where a new one is made. */
  onFailure: (error: unknown, defaultText: string) => void;
  setProgress?: (progress: LocalLoadable<never>) => void;
}

const getPrice = ({ order }: BookingDetails): number => order.totalPrice.value;

/** Handles a press of the pay button for an order of journeys. */
export function usePayAction() {
  const navigation = useNavigation();
  const { performAfterPaymentTasks } = useAfterPaymentTasks();
  const { run } = useOneAtATime();

  /** Confirms a free order, then opens its receipt or returns home. */
  const handleZeroPaymentOrders = async (
    bookingDetails: BookingDetails,
    { buyer = bookingDetails.user, onConfirmed, openReceipt }: ZeroPaymentCallbacks,
  ): Promise<void> => {
    await confirmFreeOrder(toJourneyOrder(bookingDetails), buyer).catch((error) => {
      remoteLogger.error(LogSource.PAYMENT, 'confirmZeroPayment failed', error);
      throw error;
    });
    // Only while the purchase is on screen. Otherwise, the traveller finds the ticket at home.
    if (openReceipt && navigation.isFocused()) return openReceipt(bookingDetails);
    onConfirmed?.();
    tryToResetCurrentTabStack(navigation);
    await performAfterPaymentTasks(navigation, undefined, bookingDetails);
  };

  return {
    handleZeroPaymentOrders,
    /** Leads from the order on the screen to its ticket or checkout. Never rejects. */
    async handlePayInitiated(shown: BookingDetails, callbacks: PayActionCallbacks): Promise<void> {
      if (!shown.order) return; // an incomplete order can't be paid
      const { prepare, showNewPrice, openMissingStep, openCheckout, onFailure, setProgress } = callbacks;
      const steps: PurchaseSteps<BookingDetails> = {
        shownPrice: getPrice(shown),
        getPrice,
        findBegun: async () => ((await isPossiblyPaid(shown.id)) ? shown : undefined),
        prepare,
        showNewPrice,
        openMissingStep,
        confirm: (order) => handleZeroPaymentOrders(order, callbacks),
        openCheckout({ useNewCheckout }) {
          if (navigation.isFocused()) openCheckout(useNewCheckout ? 'adyen' : 'entur');
        },
      };
      await run(async () => {
        setProgress?.({ state: 'loading' });
        await payOrConfirm(steps).catch((error) =>
          onFailure(error, payActionTexts('initiate_order_failed_generic_message')),
        );
        setProgress?.({ state: 'hasNoValue' });
      });
    },
  };
}
