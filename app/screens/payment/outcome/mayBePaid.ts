import { isOrderKept } from '../../../travel/orders/keptOrders';
import { settlePayment } from './settlePayment';

/** Whether a payment of an order was left that may have gone through by now. */
export const mayBePaid = async (orderId: string): Promise<boolean> =>
  isOrderKept(orderId) && (await settlePayment(orderId, 'refusal')) !== 'unpaid';
