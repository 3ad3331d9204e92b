import type { PaymentEnd } from './settlePayment';

/** What a request of a payment leads to. */
export type PaymentStep<Action> =
  /** The traveller has something to do: on a payment page, in another app. */
  | { action: Action }
  /** The traveller has nothing more to do; this takes the money. If it fails, the money may still be taken. */
  | { takeMoney: () => Promise<unknown> }
  /** The answer itself tells how the payment ended, as far as an answer can. */
  | { end: PaymentEnd; message?: string | undefined };

/** How a checkout talks to its backend. What it throws with a status of 4xx is a no, all else is unclear. */
export interface WayOfPaying<Details, Action, Result = never> {
  begin(orderId: string, details: Details): Promise<PaymentStep<Action>>;
  /** Hands on what an action has brought, where a payment takes several steps. */
  goOn?(orderId: string, result: Result): Promise<PaymentStep<Action>>;
  /** Its requests are sent again when an answer is lost: then even a no can follow a payment that went through. */
  isRepeating?: boolean;
}
