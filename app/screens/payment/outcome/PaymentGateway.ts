import type { PaymentEnd } from './pollPaymentOutcome';

/** What follows from a payment request. */
export type PaymentStep<Action> =
  /** The traveller has to do something on a payment page or in another app. */
  | { action: Action }
  /** The traveller has nothing more to do. If `takeMoney` fails, the money may still be taken. */
  | { takeMoney: () => Promise<unknown> }
  /** The answer says how the payment ended, but only the order can prove it. */
  | { end: PaymentEnd; message?: string | undefined };

/** How a checkout talks to its backend. An error with a 4xx status is a refusal, any other is unclear. */
export interface PaymentGateway<Details, Action, Result = never> {
  begin(orderId: string, details: Details): Promise<PaymentStep<Action>>;
  /** Sends the result of an action, for payments that take several steps. */
  goOn?(orderId: string, result: Result): Promise<PaymentStep<Action>>;
  /** Whether lost requests are sent again. If so, even a refusal can follow a payment that went through. */
  isRepeating?: boolean;
}
