import { inTime } from '../../core/lifecycle/inTime';
import type { BookingDetails } from '../orders/orderRecords';

/** Milliseconds. In a tunnel an order can stay without an answer for minutes. */
const PATIENCE = 30_000;

/** The order, or a failure once it takes too long. */
export async function awaitOrder(order: Promise<BookingDetails>): Promise<BookingDetails> {
  const found = await inTime(order, PATIENCE);
  if (!found) throw new Error('There is no answer to the order');
  return found;
}
