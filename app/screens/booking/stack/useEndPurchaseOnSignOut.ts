import { useStore } from 'jotai';
import { useAlertState } from '../../../components/dialogs/useAlertState';
import { useWhenTravellerLeaves } from '../../../core/session/useWhenTravellerLeaves';
import { deleteUnpaidOrder } from '../../../travel/orders/keptOrders';
import { signedOutTexts } from '../../../travel/orders/signedOutTexts';
import { getHeldOrder, orderStateAtom } from './state/orderState';

/**
 * A sign-in can run out in the middle of a purchase. Its order takes nothing more then, and is no business of whoever signs
 * in next: the traveller comes back to the journey, where a new purchase begins with a sign-in.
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
