import { ORDER_ANSWERS } from './checkOrderStatus';
import { getOrderStatus } from './orderApi';

/** After a failed request: whether the order is paid or has ended, which explains the failure. */
export async function findOrderEnd(orderId: string): Promise<'paid' | 'ended' | undefined> {
  try {
    const answer = ORDER_ANSWERS[(await getOrderStatus(orderId)).status];
    return answer === 'paid' || answer === 'ended' ? answer : undefined;
  } catch {
    return undefined;
  }
}
