import { useState } from 'react';
import { useAlertState } from '../../components/dialogs/useAlertState';
import { useNewest } from '../../core/lifecycle/newest';
import { useNavigation } from '../../core/navigation/useNavigation';
import type { BookingDetails } from '../../travel/orders/orderRecords';
import { orderTexts } from '../../travel/orders/orderTexts';
import { getRefusalTitle } from '../../travel/orders/RefusedChange';
import { awaitOrder } from '../../travel/period-products/awaitOrder';

/** The order that a screen shows, and its replacement by another one, which leads back where it fails. */
export function useShownOrder(first?: BookingDetails) {
  const navigation = useNavigation();
  const { showAlert } = useAlertState();
  const [order, setOrder] = useState(first);
  const [isLoading, setIsLoading] = useState(!first);
  const newest = useNewest();

  /** Resolves with whether another order, or a newer wish for one, has taken its place. */
  const replaceOrder = async (load: () => Promise<BookingDetails>): Promise<boolean> => {
    const isWanted = newest.begin();
    let isReplaced = true;
    setIsLoading(true);
    try {
      const next = await awaitOrder(load());
      if (isWanted()) setOrder(next);
    } catch (error) {
      isReplaced = !isWanted();
      if (isWanted() && navigation.isFocused()) {
        const title = getRefusalTitle(error); // then the order is as it was
        showAlert({
          title,
          defaultText: orderTexts('create_order'),
          error,
          onClose: title ? undefined : navigation.goBack,
        });
      }
    }
    if (isWanted()) setIsLoading(false);
    return isReplaced;
  };
  return { order, isLoading, replaceOrder };
}
