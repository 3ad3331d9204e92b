import type { Decoder } from '../../core/decoding/JsonDecoder';
import type { Currency } from '../../core/formatting/Currency';
import { baseFetch, type RequestOptions } from '../../core/http/baseFetch';
import type { RequestHeaders } from '../../core/http/requestHeaders';
import { urlPath } from '../../core/http/urlPath';
import { LogSource } from '../../core/logging/LogSource';
import { remoteLogger } from '../../core/logging/remoteLogger';
import { bookingBaseUrl } from '../offers/bookingEndpoints';
import type { SelectedLegAddon } from './journeyRecords';
import {
  type BookingDetails,
  BookingDetailsDecoder,
  type CreatedBookingId,
  CreatedBookingIdDecoder,
  type GetOrderStatus,
  GetOrderStatusDecoder,
  type GetRelatedIdsForBooking,
  GetRelatedIdsForBookingDecoder,
  type OrderUserInfo,
  type TravellerToSave,
} from './orderRecords';

/** The place on a leg that is chosen by default. */
export interface ChosenAccommodation {
  segmentId: string;
  legId: string;
  accommodationType: string;
}

/** One choice about a place: the kind of choice and the selected value. */
export interface SelectedAccommodationOption {
  optionType: string;
  selectedType: string;
}

type AddonChoice = Pick<SelectedLegAddon, 'id' | 'name' | 'price' | 'quantity'> & { type?: string };

const ordersUrl = `${bookingBaseUrl}/api/v2/orders`;

const send = (
  url: string,
  method: RequestOptions['method'],
  body?: object,
  { headers, patience }: Pick<RequestOptions, 'headers' | 'patience'> = {},
) =>
  baseFetch(url, {
    method,
    headers: { Accept: 'application/json', ...headers },
    body: body && JSON.stringify(body),
    patience,
  });

/** Logs an answer that can't be decoded and throws the result, so that screens show their own text. */
function decodeOrThrow<Value>(json: unknown, decoder: Decoder<Value>, source: LogSource): Value {
  const result = decoder.decode(json);
  if (result.isOk) return result.value;
  remoteLogger.error(source, result.error);
  throw json;
}

const decodeOrder = (json: unknown): BookingDetails =>
  decodeOrThrow(json, BookingDetailsDecoder, LogSource.MULTIMODAL_TICKET);

const changeOrder = async (orderId: string, change: string, body?: object): Promise<BookingDetails> =>
  decodeOrder(await send(`${ordersUrl}/${orderId}/${change}`, 'POST', body));

/** Makes an order of one price configuration for each segment, in travel order. */
export async function createBooking(offerIds: string[], currency?: Currency): Promise<CreatedBookingId> {
  const headers: RequestHeaders = currency ? { 'X-currency': currency.toLowerCase() } : {};
  const json = await send(ordersUrl, 'POST', { offerIds }, { headers });
  return decodeOrThrow(json, CreatedBookingIdDecoder, LogSource.MULTIMODAL_TICKET);
}

/** With a time limit, because later changes wait for it. */
export const getBookingDetails = async (orderId: string): Promise<BookingDetails> =>
  decodeOrder(await send(`${ordersUrl}/${orderId}`, 'GET', undefined, { patience: 30_000 }));

export const deleteBooking = (orderId: string): Promise<unknown> => send(`${ordersUrl}/${orderId}`, 'DELETE');

/** Reserves everything in the order. */
export const bookItinerary = (orderId: string): Promise<BookingDetails> => changeOrder(orderId, 'book-itinerary');

export const setTravellerInformation = (orderId: string, travellers: TravellerToSave[]): Promise<BookingDetails> =>
  changeOrder(orderId, 'traveller-information', { travellers });

export const setTravellerInformationInSpotReservation = (orderId: string): Promise<BookingDetails> =>
  changeOrder(orderId, 'traveller-information-spot-reservation');

export const changePriceConfiguration = (
  orderId: string,
  segmentId: string,
  newPriceConfiguration: object,
): Promise<BookingDetails> => changeOrder(orderId, 'change-price-configuration', { segmentId, newPriceConfiguration });

export const bookPriceConfigurations = (
  orderId: string,
  possiblePriceConfigurationIds: string[],
  chosenAccommodations: ChosenAccommodation[],
): Promise<BookingDetails> =>
  changeOrder(orderId, 'book-price-configurations', { chosenAccommodations, possiblePriceConfigurationIds });

export const changeAccommodationV2 = (
  orderId: string,
  segmentId: string,
  legId: string,
  accommodationType: string,
  selectedOptions: SelectedAccommodationOption[] = [],
  numberOfSleepingCompartments?: number,
): Promise<BookingDetails> =>
  changeOrder(orderId, 'change-accommodation', {
    segmentId,
    legId,
    accommodationType,
    selectedOptions,
    numberOfSleepingCompartments,
  });

export const updateAddonOnLeg = (
  orderId: string,
  segmentId: string,
  legId: string,
  addons: AddonChoice[] = [],
): Promise<BookingDetails> => changeOrder(orderId, 'update-addon-on-leg', { segmentId, legId, addons });

/** Whether it worked; never fails. */
export async function activateLadderfareForOrder(orderId: string, activateLadderfare: boolean): Promise<boolean> {
  try {
    await send(`${ordersUrl}/${orderId}/activate-ladderfare`, 'POST', { activateLadderfare });
    return true;
  } catch {
    return false;
  }
}

const checkOrderId = (orderId: string | undefined) => {
  if (!orderId) throw new Error('No order id');
};

export async function getRelatedIdsForBooking(orderId: string | undefined): Promise<GetRelatedIdsForBooking> {
  checkOrderId(orderId);
  const json = await send(`${ordersUrl}/${orderId}/related-ids`, 'GET');
  return decodeOrThrow(json, GetRelatedIdsForBookingDecoder, LogSource.MULTIMODAL_TICKET);
}

export async function getOrderStatus(orderId: string | undefined): Promise<GetOrderStatus> {
  checkOrderId(orderId);
  const json = await send(`${ordersUrl}/${orderId}/status`, 'GET');
  return decodeOrThrow(json, GetOrderStatusDecoder, LogSource.PAYMENT_ADYEN);
}

/** As received, without a check of its fields. */
export const getOrder = (orderId: string, patience?: number): Promise<BookingDetails> =>
  send(urlPath`${bookingBaseUrl}/api/orders/${orderId}`, 'GET', undefined, { patience }) as Promise<BookingDetails>;

/** Completes an order that costs nothing. */
export const confirmZeroPayment = (orderId: string, orderUserInfo: OrderUserInfo): Promise<unknown> =>
  send(
    `${bookingBaseUrl}/api/orders/${orderId}/confirm-zero-payment`,
    'POST',
    { pickupType: 'MOBILE', orderUserInfo },
    { patience: 30_000 },
  );
