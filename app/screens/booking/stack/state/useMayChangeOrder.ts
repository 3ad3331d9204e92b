import { useStore } from 'jotai';
import { mayChangeOrder } from '../../../../travel/orders/orderQueue';
import { getHeldOrder, orderStateAtom } from './orderState';
import { useOrderFailure } from './useOrderFailure';

/**
 * For a choice that reaches the order only later, and for a seat map, which changes the order by itself. The traveller is
 * told why not.
 */
export function useMayChangeOrder(): () => Promise<boolean> {
  const store = useStore();
  const showOrderFailure = useOrderFailure();
  return async () => {
    const order = getHeldOrder(store.get(orderStateAtom));
    if (!order) return true;
    try {
      return await mayChangeOrder(order.id);
    } catch (error) {
      showOrderFailure(error);
      return false;
    }
  };
}
