import { isRefusal } from '../../core/http/TavoError';
import { waitAtMost } from '../../core/lifecycle/waitAtMost';
import { userIdAtom } from '../../core/session/userIdAtom';
import { appStore } from '../../core/state/appStore';
import { doNothingAndReturnUndefined } from '../../core/storage/doNothingAndReturnUndefined';
import { checkOrderStatus } from './checkOrderStatus';
import { hasUnrefusedPayment, isFreeOrder, isOrderLeft, markOrderFoundPaid } from './keptOrders';
import { RefusedChange } from './RefusedChange';

/** Milliseconds that a request waits for the previous one, which can take minutes in a tunnel. */
const PATIENCE = 30_000;

/** The newest call of each order. */
const newestCalls = new Map<string, Promise<unknown>>();

/**
 * Sends a request about an order after the earlier ones, so that the last answer has all changes. Undefined, with
 * nothing sent, if the traveller has left the purchase by then. Use `changeOrder` for what can change the price.
 */
export async function queueOrderRequest<Answer>(
  orderId: string,
  send: () => Promise<Answer>,
): Promise<Answer | undefined> {
  const traveller = appStore.get(userIdAtom);
  const earlier = newestCalls.get(orderId);
  const takeTurn = async () => {
    await (earlier && waitAtMost(earlier, PATIENCE).catch(doNothingAndReturnUndefined));
    const isHeld = !isOrderLeft(orderId) && appStore.get(userIdAtom) === traveller;
    return isHeld ? send() : undefined;
  };
  const done = takeTurn();
  newestCalls.set(orderId, done);
  try {
    return await done;
  } finally {
    if (newestCalls.get(orderId) === done) newestCalls.delete(orderId);
  }
}

/**
 * Whether the order may be changed. With a payment open in another app the traveller would pay the old price, so this
 * throws a `RefusedChange`. If the order turns out to be paid, the traveller is led home.
 */
export async function mayChangeOrder(orderId: string): Promise<boolean> {
  if (!hasUnrefusedPayment(orderId)) return true;
  const answer = await checkOrderStatus(orderId);
  if (answer === 'unpaid') return true;
  if (answer === 'ended') throw new RefusedChange('ended');
  if (answer !== 'paid') throw new RefusedChange(isFreeOrder(orderId) ? 'order_open' : 'payment_open');
  markOrderFoundPaid(orderId);
  return false;
}

/**
 * Whether the order may have changed although the request failed, because only the answer was lost. If so, load the
 * order again.
 */
export const isChangeOutcomeUnclear = (error: unknown): boolean =>
  !isRefusal(error) && !(error instanceof RefusedChange);

/**
 * Like `queueOrderRequest`, for changes that can affect the price: tickets, places, compartments, add-ons and seats.
 * See `mayChangeOrder`.
 */
export async function changeOrder<Answer>(orderId: string, send: () => Promise<Answer>): Promise<Answer | undefined> {
  const changed = await queueOrderRequest(orderId, async () =>
    (await mayChangeOrder(orderId)) ? { answer: await send() } : undefined,
  );
  return changed?.answer;
}
