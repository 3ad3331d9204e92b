import { isOrderKept } from '../../../travel/orders/keptOrders';
import { readPaymentOutcome } from './pollPaymentOutcome';

/** Whether an unfinished payment of this order may have gone through. False only if the order is clearly unpaid. */
export const isPossiblyPaid = async (orderId: string): Promise<boolean> =>
  isOrderKept(orderId) && (await readPaymentOutcome(orderId)) !== 'unpaid';
