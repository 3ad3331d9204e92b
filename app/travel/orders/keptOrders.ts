import { deleteBooking } from './orderApi';

const keptOrders = new Set<string>();

/** From the start of its payment on, an order may be paid without the app knowing: it expires by itself. */
export const keepOrder = (orderId: string): void => {
  keptOrders.add(orderId);
};

/** Only after a clear no to the payment. */
export const releaseOrder = (orderId: string): void => {
  keptOrders.delete(orderId);
};

export const isOrderKept = (orderId: string): boolean => keptOrders.has(orderId);

/** Gives the seats back at once; an order that this fails for expires. */
export function deleteUnpaidOrder(orderId: string): void {
  if (!isOrderKept(orderId)) deleteBooking(orderId).catch(() => {});
}
