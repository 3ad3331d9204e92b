import { useStore } from 'jotai';
import { hasUnrefusedPayment } from '../../../../travel/orders/keptOrders';
import { getHeldOrder, orderStateAtom, useUpdateOrder } from './orderState';
import { useOrderFailure } from './useOrderFailure';

/**
 * For a choice that reaches the order only later, and for a seat map, which changes the order by itself. The traveller is
 * told why not, and until that is known no step goes on with the choice before it.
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
      showOrderFailure(error);
      return false;
    }
  };
}
