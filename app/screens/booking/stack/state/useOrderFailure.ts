import { useStore } from 'jotai';
import { useCallback } from 'react';
import { useAlertState } from '../../../../components/dialogs/useAlertState';
import { isOrderFoundPaid, markOrderFoundPaid } from '../../../../travel/orders/keptOrders';
import { getOrderStatus } from '../../../../travel/orders/orderApi';
import { getRefusalTitle } from '../../../../travel/orders/RefusedChange';
import { bookingStackTexts } from '../bookingStackTexts';
import { getHeldOrder, orderStateAtom } from './orderState';

const getStatus = (orderId: string) =>
  getOrderStatus(orderId).then(
    ({ status }) => status,
    () => undefined,
  );

/**
 * Tells that a change of the order has failed. Closing that leads back to the journey when the order has run out of time,
 * and home when a payment of it has gone through after all.
 */
export function useOrderFailure() {
  const { showAlert } = useAlertState();
  const store = useStore();
  return useCallback(
    (error: unknown, defaultText = bookingStackTexts('update_order_error'), onClose?: () => void) => {
      const getOrderId = () => getHeldOrder(store.get(orderStateAtom))?.id;
      const orderId = getOrderId();
      // The traveller has left the purchase, or its ticket is there already.
      if (orderId === undefined || isOrderFoundPaid(orderId)) return;
      const asked = getStatus(orderId);
      showAlert({
        title: getRefusalTitle(error),
        defaultText,
        error,
        onClose: async () => {
          onClose?.();
          const status = await asked;
          if (getOrderId() !== orderId) return;
          if (status === 'DELETED' || status === 'EXPIRED') store.set(orderStateAtom, { type: 'expired' });
          if (status === 'PAID' || status === 'COMPLETED') markOrderFoundPaid(orderId);
        },
      });
    },
    [store, showAlert],
  );
}
