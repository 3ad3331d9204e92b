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

/** No ticket begins before it is bought: a start that has passed meanwhile is now. */
export const formatStart = (start: Moment): string => formatServerDate(moment.max(start, moment()));

/** An order that doesn't decode is handed on as it came. It tells who buys, so that the log gets the failure only. */
export async function getOrder(orderId: string): Promise<BookingDetails> {
  const json = await baseFetch(urlPath`${bookingBaseUrl}/api/orders/${orderId}`, {
    headers: { Accept: 'application/json' },
  });
  const result = BookingDetailsDecoder.decode(json);
  if (result.isOk) return result.value;
  remoteLogger.error(LogSource.ZONE_TICKET, result.error);
  return json as BookingDetails;
}
