import { trackLatestAnswer } from '../../core/lifecycle/latestRequest';
import { getBookingDetails } from './orderApi';
import { queueOrderRequest } from './orderQueue';
import type { BookingDetails } from './orderRecords';

const answers = trackLatestAnswer();

/** Sends a request that answers with the changed order. `sendInTurn` is one of the functions of the order queue. */
export async function requestOrder(
  orderId: string,
  sendInTurn: typeof queueOrderRequest,
  send: () => Promise<BookingDetails>,
): Promise<BookingDetails | undefined> {
  const isLatestAnswer = answers.begin();
  const order = await sendInTurn(orderId, send);
  // After a long wait, a newer request may have been answered first. Only the order itself then says what it holds.
  return order && !isLatestAnswer() ? queueOrderRequest(orderId, () => getBookingDetails(orderId)) : order;
}
