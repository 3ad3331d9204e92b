import { useStore } from 'jotai';
import { useCallback } from 'react';
import { useTellOrderFailure } from '../../../../travel/orders/useTellOrderFailure';
import { bookingStackTexts } from '../bookingStackTexts';
import { isHeldOrder, orderStateAtom } from './orderState';

/**
 * Tells the traveller that a change of the given order has failed. If the order has expired, this then leads back to the
 * journey.
 */
export function useOrderFailure() {
  const tellOrderFailure = useTellOrderFailure();
  const store = useStore();
  return useCallback(
    (orderId: string, error: unknown, defaultText = bookingStackTexts('update_order_error'), onClose?: () => void) => {
      if (!isHeldOrder(store, orderId)) return; // the traveller has left the purchase
      const onEnded = () => store.set(orderStateAtom, { type: 'expired' });
      tellOrderFailure({ orderId, error, defaultText, onClose, onEnded });
    },
    [store, tellOrderFailure],
  );
}
