import { withTimeout } from '../../core/lifecycle/waitAtMost';
import type { BookingDetails } from '../orders/orderRecords';

/** Milliseconds for creating the order and loading it, which takes two or three requests. */
const PATIENCE = 30_000;

/** Rejects if the order takes too long. */
export const awaitOrder = (order: Promise<BookingDetails>): Promise<BookingDetails> =>
  withTimeout(order, PATIENCE, 'There is no answer to the order');
