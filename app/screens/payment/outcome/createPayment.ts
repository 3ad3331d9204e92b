import { getMessageFromErrorIfPresent, type TavoError } from '../../../core/http/TavoError';
import { isOrderKept, keepOrder, releaseOrder } from '../../../travel/orders/keptOrders';
import { capturePaymentEntur, type InitiatePaymentBody, initiatePaymentEntur } from '../api/paymentApi';
import { type InitiatePaymentEnturWithAction, isInitiatePaymentEnturWithAction } from '../api/paymentRecords';
import { paymentTexts } from '../drawer/paymentTexts';
import { type PaymentEnd, type PaymentOutcome, settlePayment } from './settlePayment';

export type PaymentPhase =
  /** The traveller can pay; the message tells why the last try failed. */
  | { name: 'choosing'; message?: string | undefined }
  /** From the press of the pay button on. */
  | { name: 'starting'; isSent: boolean }
  | { name: 'acting'; action: InitiatePaymentEnturWithAction }
  | { name: 'completing'; isCapturing: boolean }
  | { name: 'checking' }
  /** The order couldn't be asked. To pay again now could take the money twice. */
  | { name: 'unknown'; end: PaymentEnd; message?: string | undefined }
  /** The order has expired or was deleted. */
  | { name: 'ended' }
  | { name: 'paid' };

interface PaymentOptions {
  orderId: string;
  onChange: (phase: PaymentPhase) => void;
  /** Called once. */
  onPaid: () => void;
}

export type Payment = ReturnType<typeof createPayment>;

/** Orders for which a payment was started in this run of the app. */
const triedOrders = new Set<string>();

/**
 * Pays one order. Whatever a page, a link or a failed request says, only the order itself tells whether it is paid; it is
 * asked after every report and before every further payment.
 */
export function createPayment({ orderId, onChange, onPaid }: PaymentOptions) {
  let phase: PaymentPhase = { name: 'choosing' };
  let step = 0;
  /** An earlier payment of the order may still go through, whatever becomes of this one. */
  let hasEarlierOpen = false;

  /** Gives the question whether the payment still stands at this step: what comes later than that is too late. */
  function enter(next: PaymentPhase): () => boolean {
    phase = next;
    step += 1;
    const own = step;
    onChange(next);
    return () => own === step;
  }

  function conclude(outcome: PaymentOutcome, end: PaymentEnd, message?: string): void {
    if (outcome === 'unknown') enter({ name: 'unknown', end, message });
    else if (outcome === 'ended') enter({ name: 'ended' });
    else if (outcome === 'paid') {
      enter({ name: 'paid' });
      onPaid();
    } else {
      if (end === 'refusal' && !hasEarlierOpen) releaseOrder(orderId);
      enter({ name: 'choosing', message });
    }
  }

  async function settle(end: PaymentEnd, message?: string): Promise<void> {
    const isCurrent = enter(end === 'success' ? { name: 'completing', isCapturing: false } : { name: 'checking' });
    const outcome = await settlePayment(orderId, end, isCurrent);
    if (isCurrent()) conclude(outcome, end, message);
  }

  /** Runs a request of the payment; a refusal is told from a request or answer that got lost. */
  async function attempt<Answer>(next: PaymentPhase, send: () => Promise<Answer>): Promise<Answer | undefined> {
    const isCurrent = enter(next);
    try {
      const answer = await send();
      return isCurrent() ? answer : undefined;
    } catch (error) {
      if (!isCurrent()) return undefined;
      const status = (error as Partial<TavoError> | undefined)?.response?.status ?? 0;
      const message = getMessageFromErrorIfPresent(error) || paymentTexts('payment_failed_message');
      settle(status >= 400 && status < 500 ? 'refusal' : 'unclear', message);
      return undefined;
    }
  }

  async function initiate(body: InitiatePaymentBody): Promise<void> {
    hasEarlierOpen = isOrderKept(orderId);
    triedOrders.add(orderId);
    keepOrder(orderId);
    const answer = await attempt({ name: 'starting', isSent: true }, () => initiatePaymentEntur(orderId, body));
    if (!answer) return;
    if (isInitiatePaymentEnturWithAction(answer)) return void enter({ name: 'acting', action: answer });
    const isCaptured = await attempt({ name: 'completing', isCapturing: true }, async () => {
      await capturePaymentEntur(orderId);
      return true;
    });
    if (isCaptured) settle('success');
  }

  return {
    /** Busy from the press on: `mayGoOn` gives a warning its chance, and a second press meanwhile does nothing. */
    async pay(body: InitiatePaymentBody, mayGoOn: () => Promise<boolean> = async () => true): Promise<void> {
      if (phase.name !== 'choosing') return;
      const isCurrent = enter({ name: 'starting', isSent: false });
      const isGoingOn = await mayGoOn();
      if (!isCurrent()) return;
      if (!isGoingOn) return void enter({ name: 'choosing' });
      if (triedOrders.has(orderId)) {
        const outcome = await settlePayment(orderId, 'refusal');
        if (!isCurrent()) return;
        if (outcome !== 'unpaid') return conclude(outcome, 'unclear');
      }
      await initiate(body);
    },

    /** What the payment page or Vipps says. */
    report(end: PaymentEnd, message?: string): void {
      if (phase.name === 'acting') settle(end, message);
    },

    /** The traveller wants to close the payment. Gives whether it may go away: a running one is looked into first. */
    close(): boolean {
      const { name } = phase;
      if (name === 'starting' && !phase.isSent) enter({ name: 'choosing' });
      else if (name === 'starting' || name === 'acting' || (name === 'completing' && phase.isCapturing)) {
        settle('unclear');
        return false;
      }
      return name !== 'paid';
    },

    /** Asks again after the order couldn't be asked. */
    checkAgain(): void {
      if (phase.name === 'unknown') settle(phase.end, phase.message);
    },

    /** For a new drawer of an order whose payment was left before its end was known. */
    lookIntoEarlierPayment(): void {
      if (step === 0 && isOrderKept(orderId)) settle('unclear');
    },

    stop(): void {
      step += 1;
    },
  };
}
