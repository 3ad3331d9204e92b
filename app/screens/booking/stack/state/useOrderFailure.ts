import { useStore } from 'jotai';
import { useCallback } from 'react';
import { useAlertState } from '../../../../components/dialogs/useAlertState';
import { isOrderGone } from '../../../../travel/orders/isOrderGone';
import { bookingStackTexts } from '../bookingStackTexts';
import { getHeldOrder, orderStateAtom } from './orderState';

/** Tells that a change of the order has failed. When the order has run out of time, closing that leads back to the journey. */
export function useOrderFailure() {
  const { showAlert } = useAlertState();
  const store = useStore();
  // biome-ignore lint/correctness/useExhaustiveDependencies: showAlert is new at each drawing and always the same
  return useCallback(
    (error: unknown, defaultText = bookingStackTexts('update_order_error'), onClose?: () => void) => {
      const getOrderId = () => getHeldOrder(store.get(orderStateAtom))?.id;
      const orderId = getOrderId();
      if (orderId === undefined) return; // the traveller has left the purchase
      const isGone = isOrderGone(orderId);
      showAlert({
        defaultText,
        error,
        onClose: async () => {
          onClose?.();
          if ((await isGone) && getOrderId() === orderId) store.set(orderStateAtom, { type: 'expired' });
        },
      });
    },
    [store],
  );
}
