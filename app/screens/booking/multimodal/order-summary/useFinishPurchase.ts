import { useNavigation } from '../../../../core/navigation/useNavigation';
import { settleOrder } from '../../../../travel/orders/keptOrders';
import type { BookingDetails } from '../../../../travel/orders/orderRecords';
import { useRememberSingleTicket } from '../../../../travel/recent-purchases/useRememberSingleTicket';
import { useAfterPaymentTasks } from '../../../../travel/trips/after-purchase/useAfterPaymentTasks';
import { useResetSearch } from '../../order-payment/useResetSearch';

/** After a payment: an empty search, and home to the new ticket. */
export function useFinishPurchase() {
  const navigation = useNavigation();
  const rememberSingleTicket = useRememberSingleTicket();
  const resetSearch = useResetSearch();
  const { performAfterPaymentTasks } = useAfterPaymentTasks();
  return async (booking: BookingDetails, closePayment: () => void): Promise<void> => {
    settleOrder(booking.id);
    rememberSingleTicket(booking);
    resetSearch();
    await performAfterPaymentTasks(navigation, closePayment, booking);
  };
}
