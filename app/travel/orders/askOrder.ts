import { atom } from 'jotai';
import { appStore } from '../../core/state/appStore';
import { hasUnrefusedPayment } from './keptOrders';
import { getOrder } from './orderApi';

/** What the backend says of an order's payment; null when it says nothing. */
export type OrderAnswer =
  | 'paid'
  /** Expired or deleted. */
  | 'ended'
  /** No payment of it is open. */
  | 'unpaid'
  /** Money may still come. */
  | 'open'
  | null;

export const ORDER_ANSWERS: Record<string, OrderAnswer> = {
  PAID: 'paid',
  COMPLETED: 'paid',
  DELETED: 'ended',
  EXPIRED: 'ended',
  NEW: 'unpaid',
  INITIATED: 'open',
  PAYMENT_IN_PROGRESS: 'open',
};

/** What each order has said last. */
export const lastAnswersAtom = atom<Readonly<Record<string, OrderAnswer>>>({});

/**
 * The only thing that decides whether an order is paid: links, pages and lost answers can all be wrong about it. Ask
 * before money is asked for a second time.
 */
export async function askOrder(orderId: string): Promise<OrderAnswer> {
  const said = await getOrder(orderId, 10_000).then(
    (order) => ORDER_ANSWERS[order?.status] ?? null,
    () => null,
  );
  if (appStore.get(lastAnswersAtom)[orderId] !== said) {
    appStore.set(lastAnswersAtom, (answers) => ({ ...answers, [orderId]: said }));
  }
  return said;
}

/** Whether a payment of it may still go through. One that was refused in another app ends as soon as the order says so. */
export function isPaymentOpen(orderId: string): boolean {
  const said = appStore.get(lastAnswersAtom)[orderId];
  return hasUnrefusedPayment(orderId) && said !== 'unpaid' && said !== 'ended';
}
