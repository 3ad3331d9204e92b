import { isOrderKept } from '../../../travel/orders/keptOrders';
import { askOnce } from './settlePayment';

/** Whether a payment of an order was left that may have gone through by now. Only a clear no of the order is one. */
export const askWhetherPaid = async (orderId: string): Promise<boolean> =>
  isOrderKept(orderId) && (await askOnce(orderId)) !== 'unpaid';
