import { inTimeOrFail } from '../../core/lifecycle/inTime';
import type { BookingDetails } from '../orders/orderRecords';

/** Milliseconds for the two or three requests that make an order and read it. */
const PATIENCE = 30_000;

/** The order, or a failure once it takes too long. */
export const awaitOrder = (order: Promise<BookingDetails>): Promise<BookingDetails> =>
  inTimeOrFail(order, PATIENCE, 'There is no answer to the order');
