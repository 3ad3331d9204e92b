import { useState } from 'react';
import { useAlertState } from '../../components/dialogs/useAlertState';
import { useLatestRequest } from '../../core/lifecycle/latestRequest';
import { useNavigation } from '../../core/navigation/useNavigation';
import type { BookingDetails } from '../../travel/orders/orderRecords';
import { orderTexts } from '../../travel/orders/orderTexts';
import { getRefusalTitle } from '../../travel/orders/RefusedChange';
import { awaitOrder } from '../../travel/period-products/awaitOrder';

/** The order on a screen, with a function to replace it. If that fails, it leads back to the previous screen. */
export function useShownOrder(first?: BookingDetails) {
  const navigation = useNavigation();
  const { showAlert } = useAlertState();
  const [order, setOrder] = useState(first);
  const [isLoading, setIsLoading] = useState(!first);
  const latestRequest = useLatestRequest();

  /** Resolves with false if the order couldn't be replaced. A newer call counts as success. */
  const replaceOrder = async (load: () => Promise<BookingDetails>): Promise<boolean> => {
    const isWanted = latestRequest.begin();
    let isReplaced = true;
    setIsLoading(true);
    try {
      const next = await awaitOrder(load());
      if (isWanted()) setOrder(next);
    } catch (error) {
      isReplaced = !isWanted();
      if (isWanted() && navigation.isFocused()) {
        const title = getRefusalTitle(error); // after a refusal, the order is unchanged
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
