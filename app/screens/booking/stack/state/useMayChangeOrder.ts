import { useStore } from 'jotai';
import { hasUnrefusedPayment } from '../../../../travel/orders/keptOrders';
import { getHeldOrder, orderStateAtom, useUpdateOrder } from './orderState';
import { useOrderFailure } from './useOrderFailure';

/**
 * Returns a function that checks whether the order may be changed, and tells the traveller if not. For choices that are
 * only saved later, and for the seat map, which changes the order by itself.
 */
export function useMayChangeOrder(): () => Promise<boolean> {
  const store = useStore();
  const { changeOrder } = useUpdateOrder();
  const showOrderFailure = useOrderFailure();
  return async () => {
    const order = getHeldOrder(store.get(orderStateAtom));
    if (!order || !hasUnrefusedPayment(order.id)) return true;
    try {
      await changeOrder(order, async () => getHeldOrder(store.get(orderStateAtom)) ?? order);
      return true;
    } catch (error) {
      showOrderFailure(order.id, error);
      return false;
    }
  };
}
