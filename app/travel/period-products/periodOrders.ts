import moment, { type Moment } from 'moment-timezone';
import { JsonDecoder } from '../../core/decoding/JsonDecoder';
import { formatServerDate } from '../../core/formatting/backendDateFormats';
import { baseFetch } from '../../core/http/baseFetch';
import { urlPath } from '../../core/http/urlPath';
import { LogSource } from '../../core/logging/LogSource';
import { remoteLogger } from '../../core/logging/remoteLogger';
import { bookingBaseUrl } from '../offers/bookingEndpoints';
import { type BookingDetails, BookingDetailsDecoder } from '../orders/orderRecords';

export const CreatedOrderDecoder = JsonDecoder.object({ id: JsonDecoder.string }, 'CreatedOrderDecoder');

/** No ticket begins before it is bought: a start that has passed meanwhile is now, and so is one that nobody knows. */
export const formatStart = (start: Moment): string => formatServerDate(start.isAfter() ? start : moment());

const isOrder = (json: unknown): json is BookingDetails => {
  const { periodTickets, order } = (json ?? {}) as Partial<BookingDetails>;
  return Array.isArray(periodTickets) && typeof order?.totalPrice?.value === 'number';
};

/**
 * An order with a fault in a detail is handed on as it came; a page in place of one, as of a train's network, is a failure.
 * It tells who buys, so that the log gets the failure only.
 */
export async function getOrder(orderId: string): Promise<BookingDetails> {
  const json = await baseFetch(urlPath`${bookingBaseUrl}/api/orders/${orderId}`, {
    headers: { Accept: 'application/json' },
  });
  const result = BookingDetailsDecoder.decode(json);
  if (result.isOk) return result.value;
  remoteLogger.error(LogSource.ZONE_TICKET, result.error);
  if (!isOrder(json)) throw new Error('An answer without an order');
  return json;
}
