import { createUnsentCheck } from '../../../core/http/createUnsentCheck';
import { isRefusal } from '../../../core/http/TavoError';
import {
  hasUnrefusedPayment,
  keepOrder,
  markOrderDone,
  markOrderRefused,
  type OrderToPay,
} from '../../../travel/orders/keptOrders';
import { confirmZeroPayment } from '../../../travel/orders/orderApi';
import type { OrderUserInfo } from '../../../travel/orders/orderRecords';
import { awaitTicket } from '../../../travel/trips/after-purchase/awaitedTickets';
import { paymentTexts } from '../paymentTexts';
import { pollPaymentOutcome } from './pollPaymentOutcome';

const explain = (error: unknown, reason: 'confirmation_unsent' | 'confirmation_unclear') => ({
  ...(error as object),
  json: { message: paymentTexts(reason) },
});

/** Resolves when a free order is confirmed. If the answer gets lost, the order itself is checked. */
export async function confirmFreeOrder(
  order: OrderToPay,
  buyer: OrderUserInfo,
  confirm: typeof confirmZeroPayment = confirmZeroPayment,
): Promise<void> {
  const { orderId } = order;
  const takeBackOrder = keepOrder(order, true);
  const isUnsent = createUnsentCheck();
  try {
    await confirm(orderId, buyer);
  } catch (error) {
    if (isUnsent(error)) {
      takeBackOrder();
      // An earlier confirmation may still have gone through.
      if (!hasUnrefusedPayment(orderId)) throw explain(error, 'confirmation_unsent');
    }
    const isRefused = isRefusal(error);
    const outcome = await pollPaymentOutcome(orderId, isRefused ? 'refusal' : 'unclear');
    if (outcome === 'unknown') throw explain(error, 'confirmation_unclear');
    if (outcome !== 'paid') {
      if (outcome === 'unpaid' && isRefused) markOrderRefused(orderId);
      throw error;
    }
  }
  awaitTicket(order);
  markOrderDone(orderId);
}
