import { wait } from '../../../core/lifecycle/wait';
import { checkOrderStatus, type OrderAnswer } from '../../../travel/orders/checkOrderStatus';

/** How a payment ended, as far as it was reported. */
export type PaymentEnd =
  | 'success'
  /** A refusal. If a page or a link reports it, it proves nothing. */
  | 'refusal'
  /** The payment is still on its way. Only the order will tell how it ends. */
  | 'pending'
  | 'unclear';

export type PaymentOutcome =
  | 'paid'
  /** The order has expired or was deleted. */
  | 'ended'
  /** The order can be paid again. */
  | 'unpaid'
  | 'unknown';

const INTERVAL = 2500;
const MAX_ASKED_AFTER_UNCLEAR_END = 4;

/** Whether the order can be paid again, though it isn't known for certain that this payment has failed. */
const hasWaitedEnough = (end: PaymentEnd, answer: OrderAnswer, asked: number): boolean =>
  end === 'refusal' ||
  (end === 'pending' && answer === 'unpaid') ||
  (end === 'unclear' && asked === MAX_ASKED_AFTER_UNCLEAR_END);

const toOutcome = (answer: OrderAnswer): PaymentOutcome => {
  if (answer === null) return 'unknown';
  return answer === 'open' ? 'unpaid' : answer;
};

/** The current status of an order whose payment was left unfinished. */
export const readPaymentOutcome = async (orderId: string): Promise<PaymentOutcome> =>
  toOutcome(await checkOrderStatus(orderId));

/** Polls the order until the outcome of a payment is known. After a reported success, it never gives up. */
export async function pollPaymentOutcome(
  orderId: string,
  end: PaymentEnd,
  isCurrent: () => boolean = () => true,
): Promise<PaymentOutcome> {
  for (let asked = 1; ; asked += 1) {
    const answer = await checkOrderStatus(orderId);
    const mayChange = answer === 'unpaid' || answer === 'open';
    if (!mayChange || hasWaitedEnough(end, answer, asked)) return toOutcome(answer);
    await wait(INTERVAL);
    if (!isCurrent()) return 'unknown';
  }
}
