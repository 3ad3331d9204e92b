import { getMessageFromErrorIfPresent, isRefusal } from '../../../core/http/TavoError';
import { createNewest } from '../../../core/lifecycle/newest';
import { wait } from '../../../core/lifecycle/wait';
import { askOrder, isPaymentOpen } from '../../../travel/orders/askOrder';
import {
  hasOpenPayment,
  isOrderKept,
  keepOrder,
  type OrderToPay,
  releaseOrder,
  settleOrder,
} from '../../../travel/orders/keptOrders';
import { awaitTicket } from '../../../travel/trips/after-purchase/awaitedTickets';
import { paymentTexts } from '../paymentTexts';
import { attendOrder } from './attendedOrders';
import { type PaymentEnd, type PaymentOutcome, settlePayment } from './settlePayment';
import type { PaymentStep, WayOfPaying } from './WayOfPaying';

export type PaymentPhase<Action> =
  /** The traveller can pay; the message tells why the last try failed. */
  | { name: 'choosing'; message?: string | undefined }
  /** From the press of the pay button on. */
  | { name: 'starting'; isSent: boolean }
  | { name: 'acting'; action: Action }
  | { name: 'completing'; isSending: boolean }
  | { name: 'checking' }
  /** The order couldn't be asked. To pay again now could take the money twice. */
  | { name: 'unknown'; end: PaymentEnd; message?: string | undefined }
  /** The order has expired or was deleted. */
  | { name: 'ended' }
  | { name: 'paid' };

interface PaymentOptions<Details, Action, Result> {
  order: OrderToPay;
  way: WayOfPaying<Details, Action, Result>;
  onChange: (phase: PaymentPhase<Action>) => void;
  /** Called once. */
  onPaid: () => void;
}

/** In all others the order is left to those who follow it. */
const ATTENDED = ['starting', 'acting', 'completing', 'checking', 'unknown'];

/** Milliseconds between the questions to an order that gives no answer. */
const FIRST_DELAY = 4000;
const LONGEST_DELAY = 30_000;

/** Without a no, nobody knows more than that no money has come yet. */
const getMessage = (error: unknown, isRefused = false) =>
  getMessageFromErrorIfPresent(error) || paymentTexts(isRefused ? 'payment_failed_message' : 'payment_not_received');

/**
 * Pays one order. Whatever a page, a link or a failed request says, only the order itself tells whether it is paid; it is
 * asked after every report and before every further payment.
 */
export function createPayment<Details, Action, Result = never>({
  order,
  way,
  onChange,
  onPaid,
}: PaymentOptions<Details, Action, Result>) {
  const { orderId } = order;
  let phase: PaymentPhase<Action> = { name: 'choosing' };
  const steps = createNewest();
  /** An earlier payment of the order may still go through, whatever becomes of this one. */
  let hasEarlierOpen = false;

  /** Gives the question whether the payment still stands at this step: what comes later than that is too late. */
  function enter(next: PaymentPhase<Action>): () => boolean {
    phase = next;
    const isCurrent = steps.begin();
    attendOrder(orderId, ATTENDED.includes(next.name));
    onChange(next);
    return isCurrent;
  }

  /** Nobody hears that a backend answers again, as one hears of the network: so it is asked, ever more seldom. */
  async function waitForAnswer(end: PaymentEnd, message?: string): Promise<void> {
    const isCurrent = enter({ name: 'unknown', end, message });
    for (let delay = FIRST_DELAY; ; delay = Math.min(delay * 1.5, LONGEST_DELAY)) {
      await wait(delay);
      if (!isCurrent()) return;
      const answer = await askOrder(orderId);
      if (!isCurrent()) return;
      if (answer !== null) return void settle(end, message);
    }
  }

  function conclude(outcome: PaymentOutcome, end: PaymentEnd, message?: string): void {
    if (outcome === 'unknown') return void waitForAnswer(end, message);
    if (outcome === 'unpaid') {
      if (end !== 'unclear' && !hasEarlierOpen) releaseOrder(orderId);
      const stillOpen = isPaymentOpen(orderId) ? paymentTexts('payment_not_received') : undefined;
      return void enter({ name: 'choosing', message: message ?? stillOpen });
    }
    if (outcome === 'paid') awaitTicket(order);
    settleOrder(orderId);
    enter({ name: outcome });
    if (outcome === 'paid') onPaid();
  }

  async function settle(end: PaymentEnd, message?: string): Promise<void> {
    const isExpected = end === 'success' || end === 'pending';
    const isCurrent = enter(isExpected ? { name: 'completing', isSending: false } : { name: 'checking' });
    const outcome = await settlePayment(orderId, end, isCurrent);
    if (isCurrent()) conclude(outcome, end, message);
  }

  async function takeMoney(send: () => Promise<unknown>): Promise<void> {
    const isCurrent = enter({ name: 'completing', isSending: true });
    let failure: string | undefined;
    await send().catch((error) => {
      failure = getMessage(error);
    });
    if (isCurrent()) settle(failure === undefined ? 'success' : 'unclear', failure);
  }

  /** Runs a request of the payment; a no is told from a request or answer that got lost. */
  async function advance(next: PaymentPhase<Action>, send: () => Promise<PaymentStep<Action>>): Promise<void> {
    const isCurrent = enter(next);
    try {
      const result = await send();
      if (!isCurrent()) return;
      if ('action' in result) enter({ name: 'acting', action: result.action });
      else if ('end' in result) settle(result.end, result.message);
      else takeMoney(result.takeMoney);
    } catch (error) {
      if (!isCurrent()) return;
      const isRefused = isRefusal(error) && !way.isRepeating;
      settle(isRefused ? 'refusal' : 'unclear', getMessage(error, isRefused));
    }
  }

  return {
    /** Busy from the press on: `mayGoOn` gives a warning its chance, and a second press meanwhile does nothing. */
    async pay(details: Details, mayGoOn: () => Promise<boolean> = async () => true): Promise<void> {
      if (phase.name !== 'choosing') return;
      const isCurrent = enter({ name: 'starting', isSent: false });
      const isGoingOn = await mayGoOn();
      if (!isCurrent()) return;
      if (!isGoingOn) return void enter({ name: 'choosing' });
      if (isOrderKept(orderId)) {
        const outcome = await settlePayment(orderId, 'refusal');
        if (!isCurrent()) return;
        if (outcome !== 'unpaid') return conclude(outcome, 'unclear');
      }
      hasEarlierOpen = hasOpenPayment(orderId);
      keepOrder(order);
      await advance({ name: 'starting', isSent: true }, () => way.begin(orderId, details));
    },

    /** An action has brought something that the backend must get before the payment can go on. */
    goOn(result: Result): void {
      const send = way.goOn;
      if (phase.name === 'acting' && send)
        advance({ name: 'completing', isSending: true }, () => send(orderId, result));
    },

    /** What the payment page or another app says. */
    report(end: PaymentEnd, message?: string): void {
      if (phase.name === 'acting') settle(end, message);
    },

    /** The traveller wants to close the payment. Gives whether it may go away: a running one is looked into first. */
    close(): boolean {
      const { name } = phase;
      if (name === 'starting' && !phase.isSent) enter({ name: 'choosing' });
      else if (name === 'starting' || name === 'acting' || (name === 'completing' && phase.isSending)) {
        settle('unclear');
        return false;
      }
      return name !== 'paid';
    },

    /** Asks again after the order couldn't be asked. */
    checkAgain(): void {
      if (phase.name === 'unknown') settle(phase.end, phase.message);
    },

    /** The traveller comes back to an order whose payment was begun before: nothing may be paid until it was asked. */
    async lookIntoEarlierPayment(): Promise<void> {
      // A success that was reported, but never came: whoever returns to it may try again after a while.
      if (phase.name === 'completing' && !phase.isSending) return settle('unclear');
      if (phase.name !== 'choosing' || !isOrderKept(orderId)) return;
      const { message } = phase;
      const isCurrent = enter({ name: 'starting', isSent: false });
      const answer = await askOrder(orderId);
      if (!isCurrent()) return;
      if (answer !== 'open') conclude(answer ?? 'unknown', 'unclear', message);
      else if (hasOpenPayment(orderId)) settle('unclear', message);
      else enter({ name: 'choosing', message });
    },

    stop(): void {
      steps.end();
      attendOrder(orderId, false);
    },
  };
}
