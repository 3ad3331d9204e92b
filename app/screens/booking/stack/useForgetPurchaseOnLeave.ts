import { useAtomValue, useStore } from 'jotai';
import { RESET } from 'jotai/utils';
import { useEffect } from 'react';
import { BookingStackRoute } from '../../../core/navigation/routes/BookingStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { deleteUnpaidOrder } from '../../../travel/orders/keptOrders';
import { useCloseEndedPurchase } from '../useCloseEndedPurchase';
import { useLeaveReplacedPurchase } from '../useLeaveReplacedPurchase';
import { purchaseAtoms } from './state/createPurchaseAtom';
import { getHeldOrder, orderStateAtom } from './state/orderState';

/**
 * Ends the purchase when its stack closes for any reason: a button, the back button, a swipe or a payment. The order is
 * deleted at once, but the choices are only reset when the last screen has disappeared.
 */
export function useForgetPurchaseOnLeave(): void {
  const navigation = useNavigation();
  const store = useStore();
  const state = useAtomValue(orderStateAtom);
  useLeaveReplacedPurchase(getHeldOrder(state)?.id);
  useCloseEndedPurchase(state.type === 'expired', state.type === 'none', BookingStackRoute.PERSONNEL_TICKET);

  useEffect(() => {
    let orderIdAtExit: string | undefined;
    let valuesAtExit = new Map<unknown, unknown>();
    const stopListening = navigation.addListener('beforeRemove' as never, () => {
      const state = store.get(orderStateAtom);
      orderIdAtExit = getHeldOrder(state)?.id;
      if (orderIdAtExit) deleteUnpaidOrder(orderIdAtExit);
      // `makeOrder` deletes an order that arrives later.
      if (state.type === 'creating') store.set(orderStateAtom, { type: 'none' });
      valuesAtExit = new Map([...purchaseAtoms].map((atom) => [atom, store.get(atom)]));
    });
    return () => {
      stopListening();
      const state = store.get(orderStateAtom);
      const hasNextPurchaseBegun = state.type === 'creating' || getHeldOrder(state)?.id !== orderIdAtExit;
      for (const atom of purchaseAtoms) {
        const isOfNextPurchase = hasNextPurchaseBegun && store.get(atom) !== valuesAtExit.get(atom);
        if (!isOfNextPurchase) store.set(atom, RESET);
      }
    };
  }, [navigation, store]);
}
