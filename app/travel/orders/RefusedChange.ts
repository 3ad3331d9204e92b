import { refusedChangeTexts } from './orderTexts';

/**
 * Thrown instead of sending a change that the order can't take now. Its message is in `json`, like those of the
 * backend.
 */
export class RefusedChange extends Error {
  readonly title: string;
  readonly json: { message: string };

  constructor(reason: 'payment_open' | 'order_open' | 'ended') {
    super(`The order takes no change: ${reason}`);
    this.title = refusedChangeTexts(reason);
    this.json = { message: refusedChangeTexts(`${reason}_advice`) };
  }
}

/** The title for the alert; undefined for any other error. */
export const getRefusalTitle = (error: unknown): string | undefined =>
  error instanceof RefusedChange ? error.title : undefined;
