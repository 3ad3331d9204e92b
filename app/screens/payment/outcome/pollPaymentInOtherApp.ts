import { pollUntilDone } from '../../../core/lifecycle/pollUntilDone';

const INTERVAL = 2500;
const AFTER_RETURN = 1000;
const MOST_FAILURES = 4;

interface PaymentInOtherApp {
  askStatus: () => Promise<string>;
  onFailure: (error: unknown, failuresBefore: number) => void;
  onPaid: () => void;
  /** Called when the order has expired or was deleted. */
  onEnded: () => void;
  /** The order can't be read any more. Without this callback, polling never gives up. */
  onLostTouch?: () => void;
}

/** Polls an order that is being paid in another app, such as Vipps or Swish. Returns a function that stops it. */
export function pollPaymentInOtherApp(payment: PaymentInOtherApp): () => void {
  const { askStatus, onFailure, onPaid, onEnded, onLostTouch } = payment;
  let failures = 0;
  const { stop } = pollUntilDone({
    first: INTERVAL,
    getPause: () => INTERVAL,
    delayAfterReturn: AFTER_RETURN,
    followsNetwork: false, // only a few failures are allowed, and an unstable network would use them up
    async ask(isNewest) {
      try {
        const status = await askStatus();
        if (!isNewest()) return true;
        if (status === 'NEW' || status === 'INITIATED' || status === 'PAYMENT_IN_PROGRESS') return false;
        if (status === 'PAID' || status === 'COMPLETED') onPaid();
        else if (status === 'DELETED' || status === 'EXPIRED') onEnded();
        else onLostTouch?.();
      } catch (error) {
        if (!isNewest()) return true;
        onFailure(error, failures);
        failures += 1;
        if (!onLostTouch || failures < MOST_FAILURES) return false;
        onLostTouch();
      }
      return true;
    },
  });
  return stop;
}
