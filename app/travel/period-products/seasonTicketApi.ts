import type { Moment } from 'moment-timezone';
import { JsonDecoder } from '../../core/decoding/JsonDecoder';
import { baseFetchGet, baseFetchPost, baseFetchPut } from '../../core/http/typedFetch';
import { urlPath } from '../../core/http/urlPath';
import { bookingBaseUrl } from '../offers/bookingEndpoints';
import { type SeasonTicketOperator, SeasonTicketOperatorsDecoder } from '../operators/SeasonTicketOperator';
import { type BookingDetails, BookingDetailsDecoder, type SalesSource } from '../orders/orderRecords';
import { CreatedOrderDecoder, formatStart } from './periodOrders';
import { type SeasonTicketProductsResponse, SeasonTicketProductsResponseDecoder } from './seasonTicketProducts';

const periodTicketUrl = `${bookingBaseUrl}/api/period-ticket`;

/** One end of a season ticket. */
export interface SeasonTicketStopPlace {
  id: string;
  name?: string | undefined;
}

interface OrderExtras {
  /** Ids of extras, such as a seat. */
  supplementProducts?: string[] | undefined;
  /** Only for season tickets in Sweden. */
  saleSource?: SalesSource | undefined;
}

/** A period ticket from an older system, which has a renewal of its own. */
interface OlderPeriodTicket {
  productVersionCode: string;
  orderId: string;
  topologyReferenceCode: string;
  validTo: string;
}

/** Only the train companies. */
export const getOperators = (): Promise<SeasonTicketOperator[]> =>
  baseFetchGet(`${periodTicketUrl}/operators`, SeasonTicketOperatorsDecoder);

let localOperators: Promise<SeasonTicketOperator[]> | undefined;

/** Callers that ask while a request is running share its answer. */
export function getLocalOperators(): Promise<SeasonTicketOperator[]> {
  localOperators ??= baseFetchGet(`${periodTicketUrl}/operators/local`, SeasonTicketOperatorsDecoder).finally(() => {
    localOperators = undefined;
  });
  return localOperators;
}

export const getOperatorsSweden = (): Promise<{ operators: SeasonTicketOperator[] }> =>
  baseFetchGet(
    `${periodTicketUrl}/operators/sweden`,
    JsonDecoder.object({ operators: SeasonTicketOperatorsDecoder }, 'OperatorsSwedenDecoder'),
  );

export const fetchSeasonTicketProducts = (
  from: SeasonTicketStopPlace,
  to: SeasonTicketStopPlace,
  validFrom: Moment,
  operator: SeasonTicketOperator,
  /** The uuid of a staff contract. */
  discountContractId?: string,
  selectedViaZoneIds?: string[],
): Promise<SeasonTicketProductsResponse> =>
  baseFetchPost(
    `${periodTicketUrl}/search`,
    { from, to, validFrom: formatStart(validFrom), operator, discountContractId, selectedViaZoneIds },
    SeasonTicketProductsResponseDecoder,
    { isPersonal: true },
  );

export const createSeasonTicketOrder = (
  productId: string,
  validFrom: Moment,
  extras: OrderExtras = {},
): Promise<{ id: string }> =>
  baseFetchPost(
    `${periodTicketUrl}/create-order`,
    { productId, validFrom: formatStart(validFrom), ...extras },
    CreatedOrderDecoder,
  );

/** Buys a season ticket once more. */
export const renewSeasonTicket = (
  /** The order's id in the sales system. */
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

export const changeTimePeriodTicket = (orderId: string, validFrom: Moment): Promise<BookingDetails> =>
  baseFetchPut(
    urlPath`${periodTicketUrl}/orders/${orderId}/valid-from`,
    { validFrom: formatStart(validFrom) },
    BookingDetailsDecoder,
  );
