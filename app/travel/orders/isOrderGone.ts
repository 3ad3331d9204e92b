import { getOrderStatus } from './orderApi';

/** Whether the backend has given an order up. */
export async function isOrderGone(orderId: string): Promise<boolean> {
  try {
    const { status } = await getOrderStatus(orderId);
    return status === 'DELETED' || status === 'EXPIRED';
  } catch {
    return false;
  }
}
