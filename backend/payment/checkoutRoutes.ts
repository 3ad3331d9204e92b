import { findOpenOrder, findOrder, isPaid, type Order } from '../orders/orderStore.ts';
import { beginAttempt, getAttempt, getPayments } from '../orders/payments.ts';
import { type Call, HttpError, type Routes } from '../router.ts';
import { readLanguage } from '../translateAnswer.ts';
import { pay, storeCard } from './paymentRoutes.ts';

const CHECKOUT = '/booking/api/checkout/v2';

const AUTHORISED = { resultCode: 'Authorised' };
const refuse = (refusalReasonCode: string) => ({ resultCode: 'Refused', refusalReasonCode });

/**
 * Why a new card is refused, from the last digits of its number: "6" if it has expired, undefined if it is accepted.
 */
const getRefusal = (number: string) => /00(0[5-6]|12|24)$/.exec(number)?.[1]?.replace(/^0/, '');

interface PaymentMethod {
  type: string;
  storedPaymentMethodId?: string;
  encryptedCardNumber?: string;
}

function payWith(call: Call, order: Order, method: PaymentMethod, isStoring: boolean) {
  const { id: orderId, value, currency } = order;
  const { returnUrl } = call.body.adyenPaymentRequest;
  const attempt = beginAttempt(call.world, { orderId, value, currency, returnUrl });
  if (method.storedPaymentMethodId) {
    const cards = getPayments(call.world).cards.get(order.userId) ?? [];
    if (!cards.some(({ id }) => String(id) === method.storedPaymentMethodId)) return refuse('2');
    pay(call, attempt.id);
    return AUTHORISED;
  }
  const number = method.encryptedCardNumber ?? '';
  const refusal = getRefusal(number);
  if (refusal) return refuse(refusal);
  order.status = 'INITIATED';
  if (isStoring) attempt.onPaid = () => storeCard(call, order.userId, number.slice(-4));
  const url = `http://${call.request.headers.host}/payment/${method.type === 'swish' ? 'swish' : 'bank'}/${attempt.id}?language=${readLanguage(call.request.headers['accept-language'])}`;
  return {
    resultCode: 'RedirectShopper',
    action: { type: 'redirect', paymentMethodType: method.type, method: 'GET', url },
  };
}

/** A payment that is sent again after a lost answer isn't made twice. */
function perform(call: Call) {
  const { world, params, userId, body } = call;
  const order = findOrder(world, params.id, userId);
  const { paymentMethod, storePaymentMethod } = body.adyenPaymentRequest;
  const answer = isPaid(order)
    ? AUTHORISED
    : payWith(call, findOpenOrder(world, params.id, userId), paymentMethod, Boolean(storePaymentMethod));
  const payments = getPayments(world);
  if (isPaid(order) && payments.lostCaptures > 0) {
    payments.lostCaptures -= 1;
    call.request.socket.destroy();
  }
  return answer;
}

/** The result of the bank's or Swish's page. */
function readDetails({ world, params, userId, body }: Call) {
  const order = findOrder(world, params.id, userId);
  const { redirectResult } = body.adyenPaymentDetailsRequest.details;
  const attempt = getAttempt(world, ({ id }) => id === redirectResult);
  if (attempt.orderId !== order.id) throw new HttpError(404, 'Betalingen finnes ikke');
  if (isPaid(order)) return AUTHORISED;
  return { resultCode: attempt.isOpen ? 'Pending' : 'Cancelled' };
}

/** The checkout for cards and Swish. */
export const checkoutRoutes: Routes = {
  [`GET ${CHECKOUT}/payment-methods`]: ({ world, userId }) => ({
    json: {
      paymentMethods: [
        { type: 'scheme', name: 'Kort', brands: ['visa', 'mc', 'amex'] },
        { type: 'swish', name: 'Swish' },
      ],
      storedPaymentMethods: (getPayments(world).cards.get(userId ?? '') ?? []).map(({ id, name, ...card }) => ({
        type: 'scheme',
        id: String(id),
        name,
        brand: card.paymentType.toLowerCase(),
        supportedShopperInteractions: ['Ecommerce'],
        lastFour: card.lastFour,
        expiryMonth: card.expiryMonth,
        expiryYear: card.expiryYear,
      })),
      publicKey: '10001|0123456789ABCDEF',
      clientKey: 'test_LOCALBACKEND',
    },
  }),
  [`POST ${CHECKOUT}/:id/payment`]: (call) => ({ json: perform(call) }),
  [`POST ${CHECKOUT}/:id/payment/details`]: (call) => ({ json: readDetails(call) }),
};
