import { hasUserInternetAtom } from '../../../core/lifecycle/networkState';
import { wait } from '../../../core/lifecycle/wait';
import { appStore } from '../../../core/state/appStore';
import { fakeNetwork, jsonResponse, networkFailure, type SentRequest } from '../../../testing/fakeNetwork';
import { hasUnrefusedPayment, isOrderKept, OrderKind } from '../../../travel/orders/keptOrders';
import type { InitiatePaymentEnturWithAction } from '../api/paymentRecords';
import { createPayment } from './createPayment';
import type { PaymentPhase } from './createPaymentPhases';
import type { PaymentGateway } from './PaymentGateway';
import { salesPlatformPayment } from './salesPlatformPayment';

const BODY = { paymentType: 'CARD', shouldStoreCard: false, valueCodes: [], orderUserInfo: {} };
const CARD_PAGE = { action: 'REDIRECT', url: 'http://localhost/pay' };
const CAPTURE = { action: 'PROCEED_TO_CAPTURE' };

type Answer = () => Response | Promise<Response>;
const json =
  (body: unknown, status = 200): Answer =>
  () =>
    jsonResponse(body, status);

let lastOrder = 0;

const toOrder = (orderId: string) => ({ orderId, kind: OrderKind.JOURNEY, travelTimes: [] });

/** The backend returns these statuses one after another, then repeats the last. Null means no network. */
function begin(statuses: (string | null)[], initiate: Answer = json(CARD_PAGE), capture: Answer = json({})) {
  lastOrder += 1;
  const orderId = `order-${lastOrder}`;
  const network = fakeNetwork(({ url }: SentRequest) => {
    if (url.endsWith('/initiate-payment')) return initiate();
    if (url.endsWith('/capture')) return capture();
    const status = statuses.length > 1 ? statuses.shift() : statuses[0];
    return status === null ? networkFailure() : jsonResponse({ id: orderId, status });
  });
  const phases: PaymentPhase<InitiatePaymentEnturWithAction>[] = [];
  const onPaid = jest.fn();
  const payment = createPayment({
    order: toOrder(orderId),
    gateway: salesPlatformPayment,
    onChange: (phase) => phases.push(phase),
    onPaid,
  });
  return {
    orderId,
    payment,
    onPaid,
    phase: () => phases.at(-1),
    sent: (end: string) => network.requests.filter(({ url }) => url.endsWith(end)),
    setStatuses: (next: (string | null)[]) => void statuses.splice(0, statuses.length, ...next),
  };
}

const pass = (milliseconds = 0) => jest.advanceTimersByTimeAsync(milliseconds);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const CANCELLED = { name: 'choosing', message: 'Avbrutt' };

test.each([
  // What the page reports, the order's statuses, the phase at once, milliseconds, and the phase after them.
  ['success', ['PAID'], { name: 'paid' }, 0, { name: 'paid' }],
  ['success', ['NEW', 'PAYMENT_IN_PROGRESS', 'COMPLETED'], { name: 'completing' }, 5000, { name: 'paid' }],
  ['success', ['NEW'], { name: 'completing' }, 60_000, { name: 'completing' }],
  ['refusal', ['INITIATED'], CANCELLED, 0, CANCELLED],
  ['refusal', ['PAID'], { name: 'paid' }, 0, { name: 'paid' }],
  ['unclear', ['INITIATED'], { name: 'checking' }, 7500, CANCELLED],
  ['unclear', ['INITIATED', 'INITIATED', 'INITIATED', 'PAID'], { name: 'checking' }, 7500, { name: 'paid' }],
  ['unclear', ['EXPIRED'], { name: 'ended' }, 0, { name: 'ended' }],
  ['success', ['DELETED'], { name: 'ended' }, 0, { name: 'ended' }],
  ['refusal', [null], { name: 'unknown' }, 60_000, { name: 'unknown' }],
  ['success', ['something new'], { name: 'unknown' }, 60_000, { name: 'unknown' }],
] as const)('after the page reports "%s", follows an order that is %j', async (end, statuses, atOnce, time, later) => {
  const { payment, phase, onPaid } = begin([...statuses]);
  await payment.pay(BODY);
  expect(phase()).toMatchObject({ name: 'acting', action: CARD_PAGE });
  payment.report(end, 'Avbrutt');
  await pass();
  expect(phase()).toMatchObject(atOnce);
  await pass(time);
  expect(phase()).toMatchObject(later);
  payment.report('success');
  await pass(10_000);
  expect(onPaid).toHaveBeenCalledTimes(later.name === 'paid' ? 1 : 0);
});

test('treats a lost answer to the capture as paid if the order is, and starts no second payment', async () => {
  const { payment, phase, sent, onPaid } = begin(['PAID'], json(CAPTURE), networkFailure);
  payment.pay(BODY);
  await pass(2000);
  expect(phase()).toEqual({ name: 'paid' });
  const attempts = sent('/capture');
  expect(attempts).toHaveLength(3);
  expect(new Set(attempts.map(({ headers }) => headers['X-Correlation-Id'])).size).toBe(1);
  await payment.pay(BODY);
  expect(sent('/initiate-payment')).toHaveLength(1);
  expect(onPaid).toHaveBeenCalledTimes(1);
});

test.each([
  [409, { message: 'Kortet er avvist' }, 0, 'Kortet er avvist'],
  [400, {}, 0, 'Betalingen gikk ikke gjennom. Prøv igjen, eller velg en annen betalingsmåte.'],
  [500, {}, 7500, 'Vi har ikke fått betalingen ennå. Prøv igjen, eller velg en annen betalingsmåte.'],
])('returns to the choice of method if initiate-payment fails with %i', async (status, body, time, message) => {
  const { payment, phase } = begin(['NEW'], json(body, status));
  await payment.pay(BODY);
  await pass(time);
  expect(phase()).toEqual({ name: 'choosing', message });
});

test('can pay again at once if a payment wasn’t sent for lack of a network', async () => {
  const answer = () => (appStore.get(hasUserInternetAtom) ? json(CARD_PAGE)() : networkFailure());
  const { payment, phase, setStatuses } = begin([null], answer);
  appStore.set(hasUserInternetAtom, false);
  for (const press of [() => payment.pay(BODY), () => payment.pay(BODY), payment.lookIntoEarlierPayment]) {
    await press();
    expect(phase()).toMatchObject({ name: 'choosing', message: expect.stringMatching(/^Du var uten nett/) });
  }
  appStore.set(hasUserInternetAtom, true);
  setStatuses(['NEW']);
  await payment.pay(BODY);
  expect(phase()).toMatchObject({ name: 'acting' });
});

test.each([
  ['wasn’t sent', 'stays away', { name: 'choosing', message: expect.stringMatching(/^Du var uten nett/) }, false],
  ['may have been sent', 'returns', { name: 'unknown' }, true],
])('a payment closed while offline %s if the network %s', async (_name, network, expected, isKept) => {
  const { payment, phase, orderId } = begin([null], () => wait(1500).then(networkFailure));
  appStore.set(hasUserInternetAtom, false);
  payment.pay(BODY);
  await pass(100);
  expect(payment.close()).toBe(false);
  await pass(100);
  expect(phase()).toMatchObject({ name: 'unknown' });
  appStore.set(hasUserInternetAtom, network === 'returns');
  await pass(1500);
  expect(phase()).toMatchObject(expected);
  expect(isOrderKept(orderId)).toBe(isKept);
  appStore.set(hasUserInternetAtom, true);
});

test('doesn’t say offline that nothing was sent if a page has called an earlier payment refused', async () => {
  const { payment, phase, setStatuses } = begin(['PAYMENT_IN_PROGRESS']);
  await payment.pay(BODY);
  payment.report('refusal');
  await pass();
  setStatuses([null]);
  appStore.set(hasUserInternetAtom, false);
  await payment.pay(BODY);
  expect(phase()).toMatchObject({ name: 'unknown' });
  appStore.set(hasUserInternetAtom, true);
});

test('allows no other payment until the order’s status is known', async () => {
  const { payment, phase, sent, setStatuses, onPaid } = begin([null]);
  await payment.pay(BODY);
  payment.report('success');
  await pass();
  await payment.pay(BODY);
  expect(phase()).toMatchObject({ name: 'unknown' });
  setStatuses(['PAID']);
  payment.checkAgain();
  await pass();
  expect(onPaid).toHaveBeenCalledTimes(1);
  expect(sent('/initiate-payment')).toHaveLength(1);
});

test('keeps checking an unknown order until the backend answers again', async () => {
  const { payment, phase, setStatuses, onPaid } = begin([null]);
  await payment.pay(BODY);
  payment.report('unclear');
  await pass(60_000);
  expect(phase()).toMatchObject({ name: 'unknown' });
  setStatuses(['PAID']);
  await pass(30_000);
  expect(onPaid).toHaveBeenCalledTimes(1);
});

test('allows another payment if a reported success never arrives', async () => {
  const { payment, phase } = begin(['NEW']);
  await payment.pay(BODY);
  payment.report('success');
  await pass(60_000);
  expect(payment.close()).toBe(true);
  payment.lookIntoEarlierPayment();
  await pass(7500);
  expect(phase()).toMatchObject({ name: 'choosing' });
});

test('checks the order before a second payment, as the first may have come late', async () => {
  const { payment, phase, sent, setStatuses } = begin(['NEW']);
  await payment.pay(BODY);
  payment.report('unclear', 'Avbrutt');
  await pass(7500);
  expect(phase()).toEqual(CANCELLED);
  setStatuses(['PAID']);
  await payment.pay(BODY);
  expect(phase()).toEqual({ name: 'paid' });
  expect(sent('/initiate-payment')).toHaveLength(1);
});

test('starts one payment on two presses while similar trips are looked up', async () => {
  const { payment, phase, sent } = begin(['NEW']);
  const slowly = () => new Promise<boolean>((resolve) => void setTimeout(() => resolve(true), 1000));
  payment.pay(BODY, slowly);
  payment.pay(BODY, slowly);
  expect(phase()).toEqual({ name: 'starting', isSent: false });
  await pass(1000);
  expect(sent('/initiate-payment')).toHaveLength(1);
});

test('closing first checks a running payment, and drops one that has not begun', async () => {
  const { payment, phase } = begin(['PAID']);
  expect(payment.close()).toBe(true);
  payment.pay(BODY, () => new Promise(() => {}));
  expect(payment.close()).toBe(true);
  expect(phase()).toEqual({ name: 'choosing' });
  await payment.pay(BODY);
  expect(payment.close()).toBe(false);
  expect(phase()).toEqual({ name: 'checking' });
  await pass();
  expect(phase()).toEqual({ name: 'paid' });
});

test('an order may be deleted only after all its payments were refused', async () => {
  const refused = begin(['NEW']);
  await refused.payment.pay(BODY);
  expect(hasUnrefusedPayment(refused.orderId)).toBe(true);
  refused.payment.report('refusal');
  await pass();
  expect(hasUnrefusedPayment(refused.orderId)).toBe(false);

  const unclear = begin(['NEW']);
  await unclear.payment.pay(BODY);
  unclear.payment.report('unclear');
  await pass(7500);
  await unclear.payment.pay(BODY);
  unclear.payment.report('refusal');
  await pass();
  expect(hasUnrefusedPayment(unclear.orderId)).toBe(true);
});

test('keeps checking if a repeated capture is refused, as the first may still complete', async () => {
  const answers = [networkFailure, json({}, 409)];
  const capture = () => (answers.shift() ?? json({}, 409))();
  const { payment, phase, orderId, setStatuses } = begin(['INITIATED'], json(CAPTURE), capture);
  payment.pay(BODY);
  await pass(2000);
  expect(phase()).toEqual({ name: 'checking' });
  expect(hasUnrefusedPayment(orderId)).toBe(true);
  setStatuses(['PAID']);
  await pass(2500);
  expect(phase()).toEqual({ name: 'paid' });
});

test.each([
  ['PAID', { name: 'paid' }],
  ['NEW', { name: 'choosing' }],
  ['EXPIRED', { name: 'ended' }],
  [null, { name: 'unknown' }],
  ['PAYMENT_IN_PROGRESS', { name: 'checking' }],
])('a new drawer first checks a payment that was left earlier: order %s', async (status, expected) => {
  const left = begin(['INITIATED']);
  await left.payment.pay(BODY);
  left.payment.stop();
  left.setStatuses([status]);
  let phase: unknown;
  const again = createPayment({
    order: toOrder(left.orderId),
    gateway: salesPlatformPayment,
    onChange: (next) => {
      phase = next;
    },
    onPaid: () => {},
  });
  again.lookIntoEarlierPayment();
  await again.pay(BODY);
  await pass();
  expect(phase).toMatchObject(expected);
  expect(left.sent('/initiate-payment')).toHaveLength(1);
});

test('a payment gateway can take several steps and report how they ended', async () => {
  const steps = [{ action: 'bank' }, { end: 'refusal', message: 'Kortet er utløpt' }] as const;
  const gateway: PaymentGateway<string, string, string> = {
    begin: async () => steps[0],
    goOn: async (_orderId, result) => (result === '3ds' ? steps[1] : { end: 'success' }),
  };
  fakeNetwork(() => jsonResponse({ status: 'NEW' }));
  const phases: PaymentPhase<string>[] = [];
  const payment = createPayment({
    order: toOrder('steps'),
    gateway,
    onChange: (next) => phases.push(next),
    onPaid: () => {},
  });
  await payment.pay('card');
  expect(phases.at(-1)).toEqual({ name: 'acting', action: 'bank' });
  payment.goOn('3ds');
  await pass();
  expect(phases.at(-1)).toEqual({ name: 'choosing', message: 'Kortet er utløpt' });
});
