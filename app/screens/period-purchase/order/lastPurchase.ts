import { atom } from 'jotai';
import { userIdAtom } from '../../../core/session/userIdAtom';
import { appStore } from '../../../core/state/appStore';
import { askOrder, isPaymentOpen } from '../../../travel/orders/askOrder';
import { deleteUnpaidOrder, isOrderKept, keptOrdersAtom } from '../../../travel/orders/keptOrders';
import type { BookingDetails } from '../../../travel/orders/orderRecords';
import { isForSameTicket, type Purchase } from './Purchase';

/** A purchase whose order stands. */
export interface BegunPurchase extends Purchase {
  order: BookingDetails;
  /** Another press has begun it. */
  isEarlier?: boolean;
}

/** Whoever leaves a purchase and comes back to it is still the same buyer. */
const lastPurchaseAtom = atom<BegunPurchase | null>(null);

export function rememberPurchase(purchase: BegunPurchase): void {
  const last = appStore.get(lastPurchaseAtom);
  const isReplaced = last && last.order.id !== purchase.order.id;
  if (isReplaced && isOrderKept(last.order.id)) deleteUnpaidOrder(last.order.id);
  appStore.set(lastPurchaseAtom, purchase);
}

/**
 * Whoever adds a traveller, buys for somebody else or for another day wants another ticket, and is asked about the first when
 * they pay.
 */
export const isSamePurchase = (one: Purchase, other: Purchase): boolean =>
  isForSameTicket(one, other) && one.price === other.price;

/**
 * The last purchase, when it is the same and its payment may have gone through without anybody knowing, or still may. To buy
 * again would cost the money twice. One that turned out to be paid later has shown its ticket; this is another then.
 */
export async function findUnclearPurchase(purchase: Purchase): Promise<BegunPurchase | undefined> {
  const last = appStore.get(lastPurchaseAtom);
  if (!last || !isSamePurchase(last, purchase)) return undefined;
  const kept = appStore.get(keptOrdersAtom).find(({ orderId }) => orderId === last.order.id);
  if (!kept || kept.isFoundPaid) return undefined;
  const userId = appStore.get(userIdAtom);
  if (userId !== null && userId !== kept.userId) return undefined;
  const answer = await askOrder(last.order.id);
  const isUnclear = answer === 'paid' || answer === null || isPaymentOpen(last.order.id);
  return isUnclear ? { ...last, isEarlier: true } : undefined;
}
