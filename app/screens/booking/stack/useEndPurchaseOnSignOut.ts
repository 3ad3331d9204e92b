import { useStore } from 'jotai';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useAlertState } from '../../../components/dialogs/useAlertState';
import { useUserId } from '../../../core/session/userIdAtom';
import { deleteUnpaidOrder } from '../../../travel/orders/keptOrders';
import { signedOutTexts } from '../signedOutTexts';
import { getHeldOrder, orderStateAtom } from './state/orderState';

/**
 * A sign-in can run out in the middle of a purchase. Its order takes nothing more then, and is no business of whoever signs
 * in next: the traveller comes back to the journey, where a new purchase begins with a sign-in.
 */
export function useEndPurchaseOnSignOut(): void {
  const userId = useUserId();
  const buyer = useRef(userId);
  const store = useStore();
  const { showAlert } = useAlertState();
  const end = useEffectEvent(() => {
    const order = getHeldOrder(store.get(orderStateAtom));
    if (order) deleteUnpaidOrder(order.id);
    store.set(orderStateAtom, { type: 'expired' });
    showAlert({ title: signedOutTexts('title'), defaultText: signedOutTexts('advice') });
  });
  useEffect(() => {
    if (buyer.current !== null && buyer.current !== userId) end();
    buyer.current = userId;
  }, [userId]);
}
