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

/** A ticket can't begin in the past, so a start that has passed or is invalid becomes now. */
export const formatStart = (start: Moment): string => formatServerDate(start.isAfter() ? start : moment());

const isOrder = (json: unknown): json is BookingDetails => {
  const { periodTickets, order } = (json ?? {}) as Partial<BookingDetails>;
  return Array.isArray(periodTickets) && typeof order?.totalPrice?.value === 'number';
};

/**
 * An order with an invalid detail is returned as received. Anything else, such as the login page of a train's Wi-Fi,
 * throws. The order isn't logged, as it contains personal data.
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
