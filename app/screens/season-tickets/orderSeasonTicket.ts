import { getMessageFromErrorIfPresent } from '../../core/http/TavoError';
import type { LogSource } from '../../core/logging/LogSource';
import { remoteLogger } from '../../core/logging/remoteLogger';
import type { BookingDetails } from '../../travel/orders/orderRecords';
import { getOrder } from '../../travel/period-products/periodOrders';

/** Makes an order and loads it. Only logs the message of an error, because the rest can identify the buyer. */
export async function orderSeasonTicket(
  createOrder: () => Promise<{ id: string }>,
  source: LogSource,
  failure: string,
): Promise<BookingDetails> {
  try {
    return await getOrder((await createOrder()).id);
  } catch (error) {
    remoteLogger.error(source, failure, { message: getMessageFromErrorIfPresent(error) });
    throw error;
  }
}
