import { askOrder } from './askOrder';

/** How a payment ended, as far as it was reported. */
export type PaymentEnd =
  | 'success'
  /** A no. One that a page or a link brings proves nothing. */
  | 'refusal'
  | 'unclear';

export type PaymentOutcome =
  | 'paid'
  /** The order has expired or was deleted. */
  | 'ended'
  /** It can be paid again. */
  | 'unpaid'
  | 'unknown';

const INTERVAL = 2500;
const MAX_ASKED_AFTER_UNCLEAR_END = 4;

/** Asks the order until it is known how a payment went; after a reported success for as long as it takes. */
export async function settlePayment(
  orderId: string,
  end: PaymentEnd,
  isCurrent: () => boolean = () => true,
): Promise<PaymentOutcome> {
  for (let asked = 1; ; asked += 1) {
    const answer = await askOrder(orderId);
    if (answer === null) return 'unknown';
    if (answer === 'paid' || answer === 'ended') return answer;
    if (end === 'refusal' || (end === 'unclear' && asked === MAX_ASKED_AFTER_UNCLEAR_END)) return 'unpaid';
    await new Promise<void>((resolve) => {
      setTimeout(resolve, INTERVAL);
    });
    if (!isCurrent()) return 'unknown';
  }
}
