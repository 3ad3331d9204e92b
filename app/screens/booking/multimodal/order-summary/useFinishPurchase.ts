import { LogSource } from '../../../../core/logging/LogSource';
import { remoteLogger } from '../../../../core/logging/remoteLogger';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import { useBookingContext } from '../../../../travel/orders/BookingContextProvider';
import { markOrderDone } from '../../../../travel/orders/keptOrders';
import type { BookingDetails } from '../../../../travel/orders/orderRecords';
import { useAfterPaymentTasks } from '../../../../travel/trips/after-purchase/useAfterPaymentTasks';
import { useStartNewStepfare } from '../../../period-discounts/activation/stepfareStart';
import { useRememberSingleTicket } from '../../order-payment/useRememberSingleTicket';
import { useResetSearch } from '../../order-payment/useResetSearch';

/** After a payment, resets the search and returns home to the new ticket. */
export function useFinishPurchase(orderId: string) {
  const navigation = useNavigation();
  const { party } = useBookingContext();
  const rememberSingleTicket = useRememberSingleTicket(party);
  const { startNewStepfare } = useStartNewStepfare(orderId);
  const resetSearch = useResetSearch();
  const { performAfterPaymentTasks } = useAfterPaymentTasks();
  return async (booking: BookingDetails, closePayment: () => void): Promise<void> => {
    markOrderDone(booking.id); // orders that were found paid are still kept
    rememberSingleTicket(booking, startNewStepfare);
    if (startNewStepfare) remoteLogger.info(LogSource.LADDERFARE, 'payment-success-with-ladderfare');
    resetSearch();
    await performAfterPaymentTasks(navigation, closePayment, booking);
  };
}
