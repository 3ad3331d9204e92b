import { isRefusal } from '../../../core/http/TavoError';
import { keepOrder, markOrderDone, markOrderRefused, type OrderToPay } from '../../../travel/orders/keptOrders';
import { confirmZeroPayment } from '../../../travel/orders/orderApi';
import type { OrderUserInfo } from '../../../travel/orders/orderRecords';
import { awaitTicket } from '../../../travel/trips/after-purchase/awaitedTickets';
import { paymentTexts } from '../paymentTexts';
import { pollPaymentOutcome } from './pollPaymentOutcome';

/** Resolves when a free order is confirmed. If the answer gets lost, the order itself is checked. */
export async function confirmFreeOrder(
  order: OrderToPay,
  buyer: OrderUserInfo,
  confirm: typeof confirmZeroPayment = confirmZeroPayment,
): Promise<void> {
  const { orderId } = order;
  keepOrder(order, true);
  try {
    await confirm(orderId, buyer);
  } catch (error) {
    const isRefused = isRefusal(error);
    const outcome = await pollPaymentOutcome(orderId, isRefused ? 'refusal' : 'unclear');
    if (outcome === 'unknown') throw { ...(error as object), json: { message: paymentTexts('confirmation_unclear') } };
    if (outcome !== 'paid') {
      if (outcome === 'unpaid' && isRefused) markOrderRefused(orderId);
      throw error;
    }
  }
  awaitTicket(order);
  markOrderDone(orderId);
}
