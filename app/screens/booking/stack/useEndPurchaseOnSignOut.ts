import { useStore } from 'jotai';
import { useAlertState } from '../../../components/dialogs/useAlertState';
import { useWhenTravellerLeaves } from '../../../core/session/useWhenTravellerLeaves';
import { deleteUnpaidOrder } from '../../../travel/orders/keptOrders';
import { signedOutTexts } from '../../../travel/orders/signedOutTexts';
import { getHeldOrder, orderStateAtom } from './state/orderState';

/**
 * Ends the purchase when the sign-in expires. The order can't be changed any more, and the next person to sign in
 * mustn't see it. The traveller returns to the journey, where a new purchase starts with a sign-in.
 */
export function useEndPurchaseOnSignOut(): void {
  const store = useStore();
  const { showAlert } = useAlertState();
  useWhenTravellerLeaves(() => {
    const order = getHeldOrder(store.get(orderStateAtom));
    if (order) deleteUnpaidOrder(order.id);
    store.set(orderStateAtom, { type: 'expired' });
    showAlert({ title: signedOutTexts('title'), defaultText: signedOutTexts('advice') });
  });
}
