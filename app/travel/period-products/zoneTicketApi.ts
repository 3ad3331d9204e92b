import type { Moment } from 'moment-timezone';
import { withInputAsFallback } from '../../core/decoding/recovery';
import { formatServerDate } from '../../core/formatting/backendDateFormats';
import { baseFetch } from '../../core/http/baseFetch';
import type { RequestHeaders } from '../../core/http/requestHeaders';
import { baseFetchGet, baseFetchPost, decodeAndLogErrors } from '../../core/http/typedFetch';
import { LogSource } from '../../core/logging/LogSource';
import { bookingBaseUrl } from '../offers/bookingEndpoints';
import { type LocalOperator, ZoneTicketLocalOperatorsDecoder } from '../operators/LocalOperator';
import type { LocalOperatorPlace } from '../orders/LocalOperatorPlace';
import { CreatedOrderDecoder, formatStart } from './periodOrders';
import type { ZonePassenger } from './zonePassengers';
import {
  type ExtraZonesProducts,
  ExtraZonesProductsDecoder,
  type SingleTicketProducts,
  SingleTicketProductsDecoder,
} from './zoneTicketProducts';

const localOperatorsUrl = `${bookingBaseUrl}/api/local-operators`;

export interface ZoneTicketOfferRequest {
  fromPlace: LocalOperatorPlace;
  toPlace: LocalOperatorPlace;
  operatorId: string;
  validFrom: Moment;
  /** Without passengers the backend prices its default. */
  passengers?: ZonePassenger[] | undefined;
  selectedViaZoneIds?: string[] | undefined;
  sendToOthers?: boolean | undefined;
}

const post = (path: string, body: object, headers: RequestHeaders = {}) =>
  baseFetch(`${localOperatorsUrl}${path}`, {
    method: 'POST',
    headers: { Accept: 'application/json', ...headers },
    body: JSON.stringify(body),
    isPersonal: true,
  });

export const fetchZoneTicketLocalOperators = async (): Promise<LocalOperator[]> =>
  (await baseFetchGet(`${localOperatorsUrl}/active-operators`, ZoneTicketLocalOperatorsDecoder)).operators;

export async function fetchZoneTicketOffer(request: ZoneTicketOfferRequest): Promise<SingleTicketProducts> {
  const { fromPlace, toPlace, operatorId, validFrom, passengers, selectedViaZoneIds, sendToOthers } = request;
  const json = await post('/search/single-ticket', {
    fromPlace,
    toPlace,
    operator: operatorId,
    validFrom: formatServerDate(validFrom),
    passengers,
    selectedViaZoneIds,
    isTicketForOthers: sendToOthers,
  });
  const offer = await withInputAsFallback(SingleTicketProductsDecoder, LogSource.ZONE_TICKET).decodeToPromise(json);
  // An answer that isn't an offer throws; an offer with an invalid detail can still be sold.
  if (!Array.isArray(offer?.products)) throw new Error('An offer without its list of products');
  return offer;
}

export const fetchLocalOperatorExtraZonesProducts = (
  from: LocalOperatorPlace,
  to: LocalOperatorPlace,
  selectedViaZoneIds: string[],
  validFrom?: Moment,
): Promise<ExtraZonesProducts> =>
  baseFetchPost(
    `${localOperatorsUrl}/search/additional-ticket/for-user`,
    { from, to, selectedViaZoneIds, validFrom: validFrom && formatStart(validFrom) },
    ExtraZonesProductsDecoder,
    { isPersonal: true },
  );

/** Returns the id of the new order. Load the order with `getOrder`. */
export const createZoneTicketOrder = async (productId: string, headers?: RequestHeaders): Promise<{ id: string }> =>
  decodeAndLogErrors(
    await post('/create-order', { periodTicketSelections: [{ id: productId }] }, headers),
    CreatedOrderDecoder,
  );
