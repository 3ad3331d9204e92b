import type { TavoError } from '../../../core/http/TavoError';
import { keepOrder, type OrderToPay, releaseOrder, settleOrder } from '../../../travel/orders/keptOrders';
import { confirmZeroPayment } from '../../../travel/orders/orderApi';
import type { OrderUserInfo } from '../../../travel/orders/orderRecords';
import { settlePayment } from './settlePayment';

/** Resolves when a free order is confirmed. A lost answer says nothing about that: then the order itself is asked. */
export async function confirmFreeOrder(
  order: OrderToPay,
  buyer: OrderUserInfo,
  confirm: typeof confirmZeroPayment = confirmZeroPayment,
): Promise<void> {
  const { orderId } = order;
  keepOrder(order);
  try {
    await confirm(orderId, buyer);
  } catch (error) {
    const status = (error as Partial<TavoError>).response?.status ?? 0;
    const isRefused = status >= 400 && status < 500;
    const outcome = await settlePayment(orderId, isRefused ? 'refusal' : 'unclear');
    if (outcome !== 'paid') {
      if (outcome === 'unpaid' && isRefused) releaseOrder(orderId);
      throw error;
    }
  }
  settleOrder(orderId);
}
