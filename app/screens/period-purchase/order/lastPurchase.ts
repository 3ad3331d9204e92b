import { atom } from 'jotai';
import { userIdAtom } from '../../../core/session/userIdAtom';
import { appStore } from '../../../core/state/appStore';
import { checkOrderStatus, isPaymentOpen } from '../../../travel/orders/checkOrderStatus';
import { deleteUnpaidOrder, isOrderKept, keptOrdersAtom } from '../../../travel/orders/keptOrders';
import type { BookingDetails } from '../../../travel/orders/orderRecords';
import { isForSameTicket, type Purchase } from './Purchase';

/** A purchase that has an order. */
export interface BegunPurchase extends Purchase {
  order: BookingDetails;
  /** An earlier press has made the order. */
  isEarlier?: boolean;
}

/** Global, so that a traveller who leaves a purchase and comes back still has it. */
const lastPurchaseAtom = atom<BegunPurchase | null>(null);

export function rememberPurchase(purchase: BegunPurchase): void {
  const last = appStore.get(lastPurchaseAtom);
  const isReplaced = last && last.order.id !== purchase.order.id;
  if (isReplaced && isOrderKept(last.order.id)) deleteUnpaidOrder(last.order.id);
  appStore.set(lastPurchaseAtom, purchase);
}

/** Whether both purchases are the same. Another price, traveller, recipient or start makes it a new one. */
export const isSamePurchase = (one: Purchase, other: Purchase): boolean =>
  isForSameTicket(one, other) && one.price === other.price;

/**
 * Returns the last purchase if it is the same one and its payment may have gone through, or still may. Buying again
 * could then cost the money twice. Ignores orders already found paid: this is a new ticket.
 */
export async function findUnclearPurchase(purchase: Purchase): Promise<BegunPurchase | undefined> {
  const last = appStore.get(lastPurchaseAtom);
  if (!last || !isSamePurchase(last, purchase)) return undefined;
  const kept = appStore.get(keptOrdersAtom).find(({ orderId }) => orderId === last.order.id);
  if (!kept || kept.isFoundPaid) return undefined;
  const userId = appStore.get(userIdAtom);
  if (userId !== null && userId !== kept.userId) return undefined;
  const answer = await checkOrderStatus(last.order.id);
  const isUnclear = answer === 'paid' || answer === null || isPaymentOpen(last.order.id);
  return isUnclear ? { ...last, isEarlier: true } : undefined;
}
