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
 * Ends the purchase when its stack goes away: by a button, by the phone's back button or swipe, or to the home screen
 * after a payment. The order is given back at once; the choices are forgotten when the last screen is out of sight.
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
      // One that still comes is deleted by who asked for it.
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
