import { ORDER_ANSWERS } from './askOrder';
import { getOrderStatus } from './orderApi';

/** For an order of which a call has failed: whether that is because it is paid, or given up by the backend. */
export async function findOrderEnd(orderId: string): Promise<'paid' | 'ended' | undefined> {
  try {
    const answer = ORDER_ANSWERS[(await getOrderStatus(orderId)).status];
    return answer === 'paid' || answer === 'ended' ? answer : undefined;
  } catch {
    return undefined;
  }
}
