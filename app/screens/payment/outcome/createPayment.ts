import { createUnsentCheck } from '../../../core/http/createUnsentCheck';
import { getMessageFromErrorIfPresent, isRefusal } from '../../../core/http/TavoError';
import { isOrderKept } from '../../../travel/orders/keptOrders';
import { paymentTexts } from '../paymentTexts';
import { createPaymentPhases, type PaymentPhase, type PaymentPhasesOptions } from './createPaymentPhases';
import type { PaymentGateway, PaymentStep } from './PaymentGateway';
import { type PaymentEnd, readPaymentOutcome } from './pollPaymentOutcome';

interface PaymentOptions<Details, Action, Result> extends PaymentPhasesOptions<Action> {
  gateway: PaymentGateway<Details, Action, Result>;
}

/** Without a refusal, all we know is that no money has arrived yet. */
const getMessage = (error: unknown, isRefused = false) =>
  getMessageFromErrorIfPresent(error) || paymentTexts(isRefused ? 'payment_failed_message' : 'payment_not_received');

/** Pays one order. Checks the order after every reported outcome and before every new attempt. */
export function createPayment<Details, Action, Result = never>({
  gateway,
  ...options
}: PaymentOptions<Details, Action, Result>) {
  const { orderId } = options.order;
  const { getPhase, enter, settle, conclude, concludeUnsent, keepOrder, ...phases } = createPaymentPhases(options);

  async function takeMoney(send: () => Promise<unknown>): Promise<void> {
    const isCurrent = enter({ name: 'completing', isSending: true });
    let failure: string | undefined;
    await send().catch((error) => {
      failure = getMessage(error);
    });
    if (isCurrent()) settle(failure === undefined ? 'success' : 'unclear', failure);
  }

  /** Sends a payment request. Tells a refusal from a request or answer that got lost. */
  async function advance(next: PaymentPhase<Action>, send: () => Promise<PaymentStep<Action>>): Promise<void> {
    const isCurrent = enter(next);
    const isUnsent = createUnsentCheck();
    try {
      const result = await send();
      if (!isCurrent()) return;
      if ('action' in result) enter({ name: 'acting', action: result.action });
      else if ('end' in result) settle(result.end, result.message);
      else takeMoney(result.takeMoney);
    } catch (error) {
      // Even if the traveller has closed the payment since: offline, nothing else can have happened to the order.
      if (next.name === 'starting' && isUnsent(error)) return concludeUnsent();
      if (!isCurrent()) return;
      const isRefused = isRefusal(error) && !gateway.isRepeating;
      settle(isRefused ? 'refusal' : 'unclear', getMessage(error, isRefused));
    }
  }

  return {
    ...phases,

    /** Starts the payment, unless `mayGoOn` (which may show a warning) says no. Ignores presses while it runs. */
    async pay(details: Details, mayGoOn: () => Promise<boolean> = async () => true): Promise<void> {
      if (getPhase().name !== 'choosing') return;
      const isCurrent = enter({ name: 'starting', isSent: false });
      const isGoingOn = await mayGoOn();
      if (!isCurrent()) return;
      if (!isGoingOn) return void enter({ name: 'choosing' });
      if (isOrderKept(orderId)) {
        const outcome = await readPaymentOutcome(orderId);
        if (!isCurrent()) return;
        if (outcome !== 'unpaid') return conclude(outcome, 'unclear');
      }
      keepOrder();
      await advance({ name: 'starting', isSent: true }, () => gateway.begin(orderId, details));
    },

    /** Sends the result of an action, which the backend needs before the payment can go on. */
    goOn(result: Result): void {
      const send = gateway.goOn;
      if (getPhase().name === 'acting' && send)
        advance({ name: 'completing', isSending: true }, () => send(orderId, result));
    },

    /** Handles the outcome from the payment page or another app. */
    report(end: PaymentEnd, message?: string): void {
      if (getPhase().name === 'acting') settle(end, message);
    },

    /** Call this when the traveller wants to close the payment. Returns false if it has to be checked first. */
    close(): boolean {
      const phase = getPhase();
      const { name } = phase;
      if (name === 'starting' && !phase.isSent) enter({ name: 'choosing' });
      else if (name === 'starting' || name === 'acting' || (name === 'completing' && phase.isSending)) {
        settle('unclear');
        return false;
      }
      return name !== 'paid';
    },
  };
}
