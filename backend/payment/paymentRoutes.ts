import { describeOrder } from '../booking/orderAnswer.ts';
import { checkSpotReservation } from '../booking/spotReservations.ts';
import { countForStepfare } from '../discounts/stepfare.ts';
import { shareAmong, takeFromCards } from '../orders/giftCards.ts';
import { getSum } from '../orders/journeyPrices.ts';
import { findOpenOrder, findOrder, findOrderToPay, getSales, isPaid, type Order } from '../orders/orderStore.ts';
import { beginAttempt, charge, getAttempt, getPayments } from '../orders/payments.ts';
import { type Call, HttpError, type Routes } from '../router.ts';
import { issueTrip } from '../tickets/issueTrip.ts';
import { getTrips, isHeldBy } from '../tickets/trips.ts';
import { readLanguage } from '../translateAnswer.ts';
import { drawPaymentPage, TELL_BY_LINK, TELL_BY_MESSAGE, tellByReturn } from './paymentPage.ts';

const ORDER = '/booking/api/orders/:id';
const PAGE = '/payment/:kind/:attemptId';

const methods = [
  { name: 'Vipps', paymentType: 'VIPPS', paymentTypes: ['VIPPS'] },
  { name: 'Betalingskort', paymentType: 'CARD', paymentTypes: ['VISA', 'MASTERCARD', 'AMEX'] },
  { name: 'Gavekort', paymentType: 'GIFTCARD', paymentTypes: ['GIFTCARD'] },
];

const toText = (value: number, currency: string) =>
  new Intl.NumberFormat('nb', { style: 'currency', currency, trailingZeroDisplay: 'stripIfInteger' }).format(
    value / 100,
  );

const pages = {
  card: { title: 'Kortbetaling', script: () => TELL_BY_MESSAGE },
  vipps: { title: 'Vipps', script: () => TELL_BY_LINK },
  bank: { title: 'Banken din', script: tellByReturn },
  swish: { title: 'Swish', script: tellByReturn },
};

function complete(call: Call, order: Order): void {
  order.status = 'PAID';
  issueTrip(call.world, order);
  countForStepfare(call.world, order);
}

/** Takes the money and issues the ticket. */
export function pay(call: Call, attemptId: string | undefined): Order {
  const attempt = getAttempt(call.world, ({ id }) => id === attemptId);
  const order = getSales(call.world).orders.get(attempt.orderId);
  if (!order) throw new HttpError(404, 'Bestillingen finnes ikke');
  if (isPaid(order)) return order;
  findOpenOrder(call.world, order.id, order.userId);
  charge(call.world, attempt);
  complete(call, order);
  return order;
}

export function storeCard(call: Call, userId: string, lastFour = '5678'): void {
  const { cards } = getPayments(call.world);
  const stored = cards.get(userId) ?? [];
  const card = {
    name: 'Mastercard',
    paymentType: 'MASTERCARD',
    lastFour,
    expiryMonth: '11',
    expiryYear: '2029',
  };
  const id = Math.max(0, ...stored.map((one) => one.id)) + 1;
  cards.set(userId, [...stored, { id, primary: stored.length === 0, ...card }]);
}

function initiate(call: Call) {
  const { world, params, userId, body, request } = call;
  const order = findOrderToPay(world, params.id, userId);
  const { id: orderId, value, currency } = order;
  const shares = shareAmong(world, orderId, value, body.valueCodes);
  const rest = value - getSum(shares.map((share) => share.value));
  const attempt = beginAttempt(world, { orderId, value: rest, currency });
  attempt.onPaid = () => {
    takeFromCards(world, shares);
    if (body.shouldStoreCard && userId) storeCard(call, userId);
  };
  order.status = 'INITIATED';
  if (rest === 0) return { action: 'PROCEED_TO_CAPTURE' };
  const { lostCaptures, captureDelay } = getPayments(world);
  if ((lostCaptures > 0 || captureDelay) && body.storedPaymentMethodId) return { action: 'PROCEED_TO_CAPTURE' };
  const isVipps = body.paymentType === 'VIPPS';
  const url = `http://${request.headers.host}/payment/${isVipps ? 'vipps' : 'card'}/${attempt.id}?language=${readLanguage(request.headers['accept-language'])}`;
  return { action: isVipps ? 'APP_SWITCH' : 'REDIRECT', url };
}

/** Takes the money. A test can make the answer get lost. */
function capture(call: Call) {
  const order = findOrder(call.world, call.params.id, call.userId);
  const attempt = getAttempt(call.world, ({ orderId }) => orderId === order.id);
  const payments = getPayments(call.world);
  if (payments.captureDelay) {
    if (order.status === 'PAYMENT_IN_PROGRESS') throw new HttpError(409, 'Betalingen er allerede i gang');
    order.status = 'PAYMENT_IN_PROGRESS';
    setTimeout(() => pay(call, attempt.id), payments.captureDelay);
    call.request.socket.destroy();
    return {};
  }
  pay(call, attempt.id);
  if (payments.lostCaptures > 0) {
    payments.lostCaptures -= 1;
    call.request.socket.destroy();
  }
  return {};
}

export const paymentRoutes: Routes = {
  'GET /booking/api/checkout/payment-methods-entur': ({ world, userId }) => ({
    json: { paymentMethods: methods, storedPaymentMethods: getPayments(world).cards.get(userId ?? '') ?? [] },
  }),
  [`GET ${ORDER}`]: ({ world, params, userId }) => ({
    json: describeOrder(world, findOrder(world, params.id, userId)),
  }),
  [`POST ${ORDER}/initiate-payment`]: (call) => ({ json: initiate(call) }),
  [`POST ${ORDER}/capture`]: (call) => ({ json: capture(call) }),
  [`POST ${ORDER}/confirm-zero-payment`]: (call) => {
    const order = findOrderToPay(call.world, call.params.id, call.userId);
    if (order.value !== 0) throw new HttpError(409, 'Bestillingen må betales');
    complete(call, order);
    return { json: {} };
  },
  [`POST ${ORDER}/bus/confirm-spot-reservation`]: (call) => {
    const order = findOrderToPay(call.world, call.params.id, call.userId);
    checkSpotReservation(call.world, order);
    complete(call, order);
    return { json: {} };
  },
  /** Other trips of the traveller at the same time. */
  [`GET ${ORDER}/similar-trips`]: ({ world, params, userId }) => {
    const { journeys } = findOrder(world, params.id, userId);
    const rides = journeys.flat().map(({ ticket }) => ticket.ride);
    const similar = getTrips(world).filter(
      (trip) =>
        userId !== undefined &&
        isHeldBy(userId, trip) &&
        !trip.isCancelled &&
        rides.some(
          ({ departureScheduled, arrivalScheduled }) =>
            Date.parse(departureScheduled) < Date.parse(trip.latestValidTo) &&
            Date.parse(arrivalScheduled) > Date.parse(trip.earliestValidFrom),
        ),
    );
    return {
      json: similar.map(({ orderId, earliestValidFrom, latestValidTo }) => ({
        orderId,
        earliestValidFrom,
        latestValidTo,
      })),
    };
  },

  [`GET ${PAGE}`]: ({ world, params, url }) => {
    const attempt = getAttempt(world, ({ id }) => id === params.attemptId);
    const { title, script } = pages[params.kind as keyof typeof pages] ?? pages.card;
    const language = readLanguage(url.searchParams.get('language') ?? '');
    return {
      html: drawPaymentPage({
        language,
        title,
        amount: toText(attempt.value, attempt.currency),
        script: script(attempt),
      }),
    };
  },
  [`POST ${PAGE}/cancel`]: ({ world, params }) => {
    const attempt = getAttempt(world, ({ id }) => id === params.attemptId);
    const order = getSales(world).orders.get(attempt.orderId);
    if (attempt.isOpen && order?.status === 'INITIATED') order.status = 'NEW';
    attempt.isOpen = false;
    return { json: {} };
  },
  [`POST ${PAGE}/approve`]: (call) => {
    pay(call, call.params.attemptId);
    return { json: {} };
  },
};
