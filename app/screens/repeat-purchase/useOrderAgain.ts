import { useAlertState } from '../../components/dialogs/useAlertState';
import { trackLatestPress } from '../../core/lifecycle/trackLatestPress';
import { useOneAtATime } from '../../core/lifecycle/useOneAtATime';
import { MainAppRoute } from '../../core/navigation/routes/MainAppRoute';
import { useNavigation } from '../../core/navigation/useNavigation';
import type { BookingDetails } from '../../travel/orders/orderRecords';
import { orderTexts } from '../../travel/orders/orderTexts';
import { awaitOrder } from '../../travel/period-products/awaitOrder';
import type { RepeatPurchaseParams } from './RepeatPurchaseParams';

/** Makes a new order with one press, and opens it. */
export function useOrderAgain(
  createOrder: () => Promise<BookingDetails>,
  params: Omit<RepeatPurchaseParams, 'bookingDetails'>,
) {
  const navigation = useNavigation();
  const { showAlert } = useAlertState();
  const { isBusy, run } = useOneAtATime();

  const orderAgain = async (): Promise<void> => {
    const isNewest = trackLatestPress();
    // Ignore the order if the traveller has left the screen or started another purchase.
    const isWanted = () => navigation.isFocused() && isNewest();
    const defaultText = orderTexts('create_order');
    try {
      const bookingDetails = await awaitOrder(createOrder());
      if (isWanted()) {
        if (bookingDetails.periodTickets?.length) {
          navigation.navigate(MainAppRoute.REPEAT_PURCHASE, { ...params, bookingDetails });
        } else showAlert({ defaultText });
      }
    } catch (error) {
      if (isWanted()) showAlert({ defaultText, error });
    }
  };
  return { isBusy, orderAgain: () => run(orderAgain) };
}
