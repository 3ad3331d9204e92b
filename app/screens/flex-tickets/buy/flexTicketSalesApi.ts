import type { Moment } from 'moment-timezone';
import { baseFetch } from '../../../core/http/baseFetch';
import { baseFetchPost } from '../../../core/http/typedFetch';
import { LogSource } from '../../../core/logging/LogSource';
import { remoteLogger } from '../../../core/logging/remoteLogger';
import { bookingBaseUrl } from '../../../travel/offers/bookingEndpoints';
import type { SalesSource } from '../../../travel/orders/orderRecords';
import { CreatedOrderDecoder, formatStart } from '../../../travel/period-products/periodOrders';
import type { SeasonTicketStopPlace } from '../../../travel/period-products/seasonTicketApi';
import {
  type AvailableSeasonTicket,
  mapToAvailableSeasonTicket,
  SeasonTicketProductsResponseDecoder,
} from '../../../travel/period-products/seasonTicketProducts';

/** If an answer can't be decoded, it is thrown itself, so that the screen shows its own error text. */
export async function fetchFlexTicketProducts(
  from: SeasonTicketStopPlace,
  to: SeasonTicketStopPlace,
  validFrom: Moment,
): Promise<AvailableSeasonTicket[]> {
  const json = await baseFetch(`${bookingBaseUrl}/api/flex-ticket/search`, {
    method: 'POST',
    body: JSON.stringify({
      from: from.id,
      to: to.id,
      fromName: from.name,
      toName: to.name,
      validFrom: formatStart(validFrom),
    }),
    isPersonal: true,
  });
  const result = SeasonTicketProductsResponseDecoder.decode(json);
  if (result.isOk) return result.value.products.map(mapToAvailableSeasonTicket);
  remoteLogger.error(LogSource.FLEX_TICKET, result.error);
  throw json;
}

export const createFlexTicketOrder = (
  productId: string,
  validFrom: Moment,
  saleSource: SalesSource,
): Promise<{ id: string }> =>
  baseFetchPost(
    `${bookingBaseUrl}/api/flex-ticket/create-order`,
    { productId, validFrom: formatStart(validFrom), saleSource },
    CreatedOrderDecoder,
  );
