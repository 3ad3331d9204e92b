import { useRef, useState } from 'react';
import { useAlertState } from '../../components/dialogs/useAlertState';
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
  const [isBusy, setIsBusy] = useState(false);
  const isRunning = useRef(false); // a second press can come before the card shows that it is busy

  const orderAgain = async (): Promise<void> => {
    if (isRunning.current) return;
    isRunning.current = true;
    setIsBusy(true);
    const defaultText = orderTexts('create_order');
    try {
      const bookingDetails = await awaitOrder(createOrder());
      // Who has gone elsewhere meanwhile stays there.
      if (navigation.isFocused()) {
        if (bookingDetails.periodTickets?.length) {
          navigation.navigate(MainAppRoute.REPEAT_PURCHASE, { ...params, bookingDetails });
        } else showAlert({ defaultText });
      }
    } catch (error) {
      if (navigation.isFocused()) showAlert({ defaultText, error });
    }
    isRunning.current = false;
    setIsBusy(false);
  };
  return { isBusy, orderAgain };
}
