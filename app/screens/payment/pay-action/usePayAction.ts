import { useOneAtATime } from '../../../core/lifecycle/useOneAtATime';
import { LogSource } from '../../../core/logging/LogSource';
import { remoteLogger } from '../../../core/logging/remoteLogger';
import { tryToResetCurrentTabStack } from '../../../core/navigation/stackHelpers';
import { useNavigation } from '../../../core/navigation/useNavigation';
import type { LocalLoadable } from '../../../core/remoteData/LocalLoadable';
import { toJourneyOrder } from '../../../travel/orders/keptOrders';
import type { BookingDetails, OrderUserInfo } from '../../../travel/orders/orderRecords';
import { useAfterPaymentTasks } from '../../../travel/trips/after-purchase/useAfterPaymentTasks';
import { askWhetherPaid } from '../outcome/askWhetherPaid';
import { confirmFreeOrder } from '../outcome/confirmFreeOrder';
import { payActionTexts } from './payActionTexts';
import { type RoadToTicket, takeToTicket } from './takeToTicket';

/** By card or Swish, or through the national sales platform. */
export type CheckoutKind = 'adyen' | 'entur';

interface ZeroPaymentCallbacks {
  /** Who orders; the order's own buyer when left out. */
  buyer?: OrderUserInfo;
  /** A free order is confirmed; the way home comes next. */
  onConfirmed?: () => void;
  /** For an end of its own in place of the way home. */
  openReceipt?: ((bookingDetails: BookingDetails) => void) | undefined;
}

interface PayActionCallbacks
  extends ZeroPaymentCallbacks,
    Pick<RoadToTicket<BookingDetails>, 'prepare' | 'showNewPrice' | 'openMissingStep'> {
  openCheckout: (kind: CheckoutKind) => void;
  /** Tells what went wrong. When the order has ended, it leads to where a new one is made. */
  onFailure: (error: unknown, defaultText: string) => void;
  setProgress?: (progress: LocalLoadable<never>) => void;
}

const getPrice = ({ order }: BookingDetails): number => order.totalPrice.value;

/** What a press of the pay button leads to, for an order of journeys. */
export function usePayAction() {
  const navigation = useNavigation();
  const { performAfterPaymentTasks } = useAfterPaymentTasks();
  const { run } = useOneAtATime();

  /** Confirms an order that costs nothing, and leads home. */
  const handleZeroPaymentOrders = async (
    bookingDetails: BookingDetails,
    { buyer = bookingDetails.user, onConfirmed, openReceipt }: ZeroPaymentCallbacks,
  ): Promise<void> => {
    await confirmFreeOrder(toJourneyOrder(bookingDetails), buyer).catch((error) => {
      remoteLogger.error(LogSource.PAYMENT, 'confirmZeroPayment failed', error);
      throw error;
    });
    // A receipt belongs to its purchase. Whoever has left that finds the ticket at home.
    if (openReceipt && navigation.isFocused()) return openReceipt(bookingDetails);
    onConfirmed?.();
    tryToResetCurrentTabStack(navigation);
    await performAfterPaymentTasks(navigation, undefined, bookingDetails);
  };

  return {
    handleZeroPaymentOrders,
    /** Takes the order that is shown to its ticket or its checkout. Never rejects. */
    async handlePayInitiated(shown: BookingDetails, callbacks: PayActionCallbacks): Promise<void> {
      if (!shown.order) return; // a renewed order comes unchecked
      const { prepare, showNewPrice, openMissingStep, openCheckout, onFailure, setProgress } = callbacks;
      const road: RoadToTicket<BookingDetails> = {
        shownPrice: getPrice(shown),
        getPrice,
        findBegun: async () => ((await askWhetherPaid(shown.id)) ? shown : undefined),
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
        await takeToTicket(road).catch((error) =>
          onFailure(error, payActionTexts('initiate_order_failed_generic_message')),
        );
        setProgress?.({ state: 'hasNoValue' });
      });
    },
  };
}
