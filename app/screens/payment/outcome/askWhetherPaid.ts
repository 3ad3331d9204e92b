import { isOrderKept } from '../../../travel/orders/keptOrders';
import { askOnce } from './settlePayment';

/** Whether an unfinished payment of this order may have gone through. False only if the order is clearly unpaid. */
export const askWhetherPaid = async (orderId: string): Promise<boolean> =>
  isOrderKept(orderId) && (await askOnce(orderId)) !== 'unpaid';
