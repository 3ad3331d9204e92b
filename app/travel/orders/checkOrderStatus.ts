import { atom } from 'jotai';
import { appStore } from '../../core/state/appStore';
import { hasUnrefusedPayment } from './keptOrders';
import { getOrder } from './orderApi';

/** The state of an order's payment according to the backend; null if there is no answer. */
export type OrderAnswer =
  | 'paid'
  /** Expired or deleted. */
  | 'ended'
  /** No payment is open. */
  | 'unpaid'
  /** The money may still come. */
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

/** The latest answer about each order. */
export const lastAnswersAtom = atom<Readonly<Record<string, OrderAnswer>>>({});

/**
 * The only reliable way to find out whether an order is paid: links, pages and lost answers can mislead. Call it before
 * asking for money again.
 */
export async function checkOrderStatus(orderId: string): Promise<OrderAnswer> {
  const said = await getOrder(orderId, 10_000).then(
    (order) => ORDER_ANSWERS[order?.status] ?? null,
    () => null,
  );
  if (appStore.get(lastAnswersAtom)[orderId] !== said) {
    appStore.set(lastAnswersAtom, (answers) => ({ ...answers, [orderId]: said }));
  }
  return said;
}

/** Whether a payment may still go through. After a refusal in another app this turns false once the order says so. */
export function isPaymentOpen(orderId: string): boolean {
  const said = appStore.get(lastAnswersAtom)[orderId];
  return hasUnrefusedPayment(orderId) && said !== 'unpaid' && said !== 'ended';
}
