import { trackLatestRequest } from '../../../core/lifecycle/latestRequest';
import { wait } from '../../../core/lifecycle/wait';
import { checkOrderStatus, isPaymentOpen } from '../../../travel/orders/checkOrderStatus';
import {
  hasUnrefusedPayment,
  isOrderKept,
  keepOrder,
  markOrderDone,
  markOrderRefused,
  type OrderToPay,
} from '../../../travel/orders/keptOrders';
import { awaitTicket } from '../../../travel/trips/after-purchase/awaitedTickets';
import { paymentTexts } from '../paymentTexts';
import { setCheckedOnScreen } from './ordersCheckedOnScreen';
import { type PaymentEnd, type PaymentOutcome, pollPaymentOutcome } from './pollPaymentOutcome';

export type PaymentPhase<Action> =
  /** The traveller can pay; the message tells why the last try failed. */
  | { name: 'choosing'; message?: string | undefined }
  /** Being prepared, or requested if `isSent`. */
  | { name: 'starting'; isSent: boolean }
  | { name: 'acting'; action: Action }
  | { name: 'completing'; isSending: boolean }
  | { name: 'checking' }
  /** The order's status couldn't be read. Paying again now could take the money twice. */
  | { name: 'unknown'; end: PaymentEnd; message?: string | undefined }
  /** The order has expired or was deleted. */
  | { name: 'ended' }
  | { name: 'paid' };

export interface PaymentPhasesOptions<Action> {
  order: OrderToPay;
  onChange: (phase: PaymentPhase<Action>) => void;
  /** Called once. */
  onPaid: () => void;
}

/** In all other phases, `followKeptOrders` checks the order. */
const CHECKED_ON_SCREEN = ['starting', 'acting', 'completing', 'checking', 'unknown'];

/** Milliseconds between attempts to read the order while the backend doesn't answer. */
const FIRST_DELAY = 4000;
const LONGEST_DELAY = 30_000;

/** Polls until the backend answers again, at growing intervals. Unlike a returning network, this triggers no event. */
async function isAnsweredAgain(orderId: string, isAwaited: () => boolean): Promise<boolean> {
  for (let delay = FIRST_DELAY; ; delay = Math.min(delay * 1.5, LONGEST_DELAY)) {
    await wait(delay);
    const answer = isAwaited() ? await checkOrderStatus(orderId) : null;
    if (!isAwaited()) return false;
    if (answer !== null) return true;
  }
}

/**
 * The phases of an order's payment, up to its end. Whatever a page, a link or a failed request says, only the order itself
 * tells whether it is paid.
 */
export function createPaymentPhases<Action>({ order, onChange, onPaid }: PaymentPhasesOptions<Action>) {
  const { orderId } = order;
  let phase: PaymentPhase<Action> = { name: 'choosing' };
  const steps = trackLatestRequest();
  /** An earlier payment of the order may still go through, whatever becomes of this one. */
  let hasEarlierOpen = false;
  let takeBackOrder = () => {};

  /** Enters a phase. Returns a function that tells whether it is still the current one, or an answer is too late. */
  function enter(next: PaymentPhase<Action>): () => boolean {
    phase = next;
    const isCurrent = steps.begin();
    setCheckedOnScreen(orderId, CHECKED_ON_SCREEN.includes(next.name));
    onChange(next);
    return isCurrent;
  }

  async function waitForAnswer(end: PaymentEnd, message?: string): Promise<void> {
    const isCurrent = enter({ name: 'unknown', end, message });
    if (await isAnsweredAgain(orderId, isCurrent)) settle(end, message);
  }

  function conclude(outcome: PaymentOutcome, end: PaymentEnd, message?: string): void {
    if (outcome === 'unknown') return void waitForAnswer(end, message);
    if (outcome === 'unpaid') {
      if (end !== 'unclear' && !hasEarlierOpen) markOrderRefused(orderId);
      const stillOpen = isPaymentOpen(orderId) ? paymentTexts('payment_not_received') : undefined;
      return void enter({ name: 'choosing', message: message ?? stillOpen });
    }
    if (outcome === 'paid') awaitTicket(order);
    markOrderDone(orderId);
    enter({ name: outcome });
    if (outcome === 'paid') onPaid();
  }

  async function settle(end: PaymentEnd, message?: string): Promise<void> {
    const isExpected = end === 'success' || end === 'pending';
    const isCurrent = enter(isExpected ? { name: 'completing', isSending: false } : { name: 'checking' });
    const outcome = await pollPaymentOutcome(orderId, end, isCurrent);
    if (isCurrent()) conclude(outcome, end, message);
  }

  return {
    getPhase: () => phase,
    enter,
    settle,
    conclude,

    /** A payment starts, so from now on the order may be paid. */
    keepOrder(): void {
      hasEarlierOpen = hasUnrefusedPayment(orderId);
      takeBackOrder = keepOrder(order);
    },

    /** The payment never left the phone, so nothing has changed. */
    concludeUnsent(): void {
      takeBackOrder();
      enter({ name: 'choosing', message: paymentTexts('payment_not_sent') });
    },

    /** Checks the order again if its status couldn't be read. */
    checkAgain(): void {
      if (phase.name === 'unknown') settle(phase.end, phase.message);
    },

    /** Checks an earlier payment of this order when the traveller returns. Nothing can be paid until that is done. */
    async lookIntoEarlierPayment(): Promise<void> {
      // A success was reported but the money never came: after a while, the traveller may try again.
      if (phase.name === 'completing' && !phase.isSending) return settle('unclear');
      if (phase.name !== 'choosing' || !isOrderKept(orderId)) return;
      const { message } = phase;
      const isCurrent = enter({ name: 'starting', isSent: false });
      const answer = await checkOrderStatus(orderId);
      if (!isCurrent()) return;
      if (answer !== 'open') conclude(answer ?? 'unknown', 'unclear', message);
      else if (hasUnrefusedPayment(orderId)) settle('unclear', message);
      else enter({ name: 'choosing', message });
    },

    stop(): void {
      steps.end();
      setCheckedOnScreen(orderId, false);
    },
  };
}
