import type { Moment } from 'moment-timezone';
import { baseFetchPost } from '../../core/http/typedFetch';
import { bookingBaseUrl } from '../offers/bookingEndpoints';
import { CreatedOrderDecoder, formatStart } from './periodOrders';

const periodTicketUrl = `${bookingBaseUrl}/api/period-ticket`;

/** An older period ticket, which is renewed in its own way. */
interface OlderPeriodTicket {
  productVersionCode: string;
  orderId: string;
  topologyReferenceCode: string;
  validTo: string;
}

/** Buys a season ticket once more. */
export const renewSeasonTicket = (
  /** In the sale system. */
  orderId: string,
  validFrom: Moment,
  /** A `DistributionSource`. */
  saleSystem: string,
): Promise<{ id: string }> =>
  baseFetchPost(
    `${periodTicketUrl}/renew`,
    { orderId, validFrom: formatStart(validFrom), saleSystem },
    CreatedOrderDecoder,
  );

export const renewPeriodTicket = ({
  productVersionCode,
  orderId,
  topologyReferenceCode,
  validTo,
}: OlderPeriodTicket): Promise<{ id: string }> =>
  baseFetchPost(
    `${periodTicketUrl}/renew-old`,
    { productVersionCode, orderId, topologyReferenceCode, validTo },
    CreatedOrderDecoder,
  );
