import { refusedChangeTexts } from './orderTexts';

/** A change of an order that wasn't even sent. Whoever shows failures finds its message where the backend puts one. */
export class RefusedChange extends Error {
  readonly title: string;
  readonly json: { message: string };

  constructor(reason: 'payment_open' | 'order_open' | 'ended') {
    super(`The order takes no change: ${reason}`);
    this.title = refusedChangeTexts(reason);
    this.json = { message: refusedChangeTexts(`${reason}_advice`) };
  }
}

/** For the alert; nothing of any other failure. */
export const getRefusalTitle = (error: unknown): string | undefined =>
  error instanceof RefusedChange ? error.title : undefined;
