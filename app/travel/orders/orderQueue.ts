import { isRefusal } from '../../core/http/TavoError';
import { inTime } from '../../core/lifecycle/inTime';
import { userIdAtom } from '../../core/session/userIdAtom';
import { appStore } from '../../core/state/appStore';
import { doNothingAndReturnUndefined } from '../../core/storage/doNothingAndReturnUndefined';
import { askOrder } from './askOrder';
import { hasUnrefusedPayment, isFreeOrder, isOrderLeft, markOrderFoundPaid } from './keptOrders';
import { RefusedChange } from './RefusedChange';

/** Milliseconds that a call waits for the one before it, whose answer can stay away for minutes in a tunnel. */
const PATIENCE = 30_000;

/** The newest call of each order. */
const newestCalls = new Map<string, Promise<unknown>>();

/**
 * Sends a call of an order when the earlier ones are done, so that the last answer holds all of them. Nothing is sent, and
 * nothing given, when the traveller has left the purchase by then. It is for what keeps the price: changes have a way of
 * their own.
 */
export async function callOrder<Answer>(orderId: string, send: () => Promise<Answer>): Promise<Answer | undefined> {
  const traveller = appStore.get(userIdAtom);
  const earlier = newestCalls.get(orderId);
  const takeTurn = async () => {
    await (earlier && inTime(earlier, PATIENCE).catch(doNothingAndReturnUndefined));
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
 * Whether the order may be changed: whoever has a payment of it open elsewhere would pay another sum than it costs then. It
 * rejects with a `RefusedChange`; an order that turns out to be paid leads home.
 */
export async function mayChangeOrder(orderId: string): Promise<boolean> {
  if (!hasUnrefusedPayment(orderId)) return true;
  const answer = await askOrder(orderId);
  if (answer === 'unpaid') return true;
  if (answer === 'ended') throw new RefusedChange('ended');
  if (answer !== 'paid') throw new RefusedChange(isFreeOrder(orderId) ? 'order_open' : 'payment_open');
  markOrderFoundPaid(orderId);
  return false;
}

/** Whether the order may hold a change that has failed: its answer can have been lost. Then only the order can tell. */
export const mayBeChanged = (error: unknown): boolean => !isRefusal(error) && !(error instanceof RefusedChange);

/** The same for whatever can change the price: tickets, places, compartments, add-ons and seats. See `mayChangeOrder`. */
export async function changeOrder<Answer>(orderId: string, send: () => Promise<Answer>): Promise<Answer | undefined> {
  const changed = await callOrder(orderId, async () =>
    (await mayChangeOrder(orderId)) ? { answer: await send() } : undefined,
  );
  return changed?.answer;
}
