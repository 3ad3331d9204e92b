import type { Decoder } from '../../../core/decoding/JsonDecoder';
import { isAndroid } from '../../../core/device/device';
import type { Currency } from '../../../core/formatting/Currency';
import { baseFetch, type RequestOptions } from '../../../core/http/baseFetch';
import type { RequestHeaders } from '../../../core/http/requestHeaders';
import { baseFetchGet } from '../../../core/http/typedFetch';
import { urlPath } from '../../../core/http/urlPath';
import { buildSettings } from '../../../platform/buildSettings';
import { bookingBaseUrl } from '../../../travel/offers/bookingEndpoints';
import type { OrderUserInfo } from '../../../travel/orders/orderRecords';
import {
  type ExtendedPaymentResponse,
  ExtendedPaymentResponseDecoder,
  type PaymentMethodsAdyenResponse,
  PaymentMethodsAdyenResponseDecoder,
} from './adyenRecords';
import {
  type GetSimilarTripsResponse,
  GetSimilarTripsResponseDecoder,
  type GiftCard,
  GiftCardDecoder,
  type InitiatePaymentEnturResponse,
  InitiatePaymentEnturResponseDecoder,
  type PaymentAgreement,
  type PaymentCardRegistration,
  type PaymentMethodsEnturResponse,
  PaymentMethodsEnturResponseDecoder,
} from './paymentRecords';

export const endpoints = {
  paymentMethodsAdyen: () => `${bookingBaseUrl}/api/checkout/v2/payment-methods`,
  paymentMethodsEntur: () => `${bookingBaseUrl}/api/checkout/payment-methods-entur`,
  payment: (orderId: string) => urlPath`${bookingBaseUrl}/api/checkout/v2/${orderId}/payment`,
  paymentDetails: (orderId: string) => urlPath`${bookingBaseUrl}/api/checkout/v2/${orderId}/payment/details`,
  initiatePaymentEntur: (orderId: string) => urlPath`${bookingBaseUrl}/api/orders/${orderId}/initiate-payment`,
  capturePaymentEntur: (orderId: string) => urlPath`${bookingBaseUrl}/api/orders/${orderId}/capture`,
  getGiftCard: (valueCode: string) => urlPath`${bookingBaseUrl}/api/gift-card/${valueCode}`,
  similarTrips: (orderId: string) => urlPath`${bookingBaseUrl}/api/orders/${orderId}/similar-trips`,
};

/** Retries of requests that must not get lost. All attempts share one correlation ID. */
const RETRIES = 2;

const ACCEPT = { Accept: 'application/json' };

const fetchDecoded = async <Value>(
  url: string,
  decoder: Decoder<Value>,
  options: RequestOptions = {},
  retries?: number,
): Promise<Value> =>
  decoder.decodeToPromise(await baseFetch(url, { ...options, headers: { ...ACCEPT, ...options.headers } }, retries));

export const getPaymentMethodsEntur = (): Promise<PaymentMethodsEnturResponse> =>
  fetchDecoded(endpoints.paymentMethodsEntur(), PaymentMethodsEnturResponseDecoder, { isPersonal: true });

/** Returns the checked answer undecoded, because the payment SDK needs more fields than the app. */
export async function getPaymentMethodsAdyen(currency?: Currency): Promise<PaymentMethodsAdyenResponse> {
  const answer = await baseFetch(endpoints.paymentMethodsAdyen(), {
    headers: { ...ACCEPT, ...(currency && { 'X-currency': currency.toLowerCase() }) },
    isPersonal: true,
  });
  await PaymentMethodsAdyenResponseDecoder.decodeToPromise(answer);
  return answer as PaymentMethodsAdyenResponse;
}

export async function performPayment(
  paymentData: Record<string, unknown> | null | undefined,
  orderId: string,
): Promise<ExtendedPaymentResponse> {
  if (!paymentData) throw new Error('PaymentComponentData is null ');
  // On Android the card sheet needs its own return URL: any other one brings the app to the front and closes the sheet.
  const sheetUrl = isAndroid() && paymentData.returnUrl;
  const adyenPaymentRequest = { ...paymentData, returnUrl: sheetUrl || `${buildSettings.URL_SCHEME}://adyen` };
  const body = JSON.stringify({ adyenPaymentRequest });
  return fetchDecoded(endpoints.payment(orderId), ExtendedPaymentResponseDecoder, { method: 'POST', body }, RETRIES);
}

export async function performPaymentDetails(
  detailsData: Record<string, unknown> | null | undefined,
  orderId: string,
): Promise<ExtendedPaymentResponse> {
  if (!detailsData) throw new Error('paymentDetailsComponentData is null ');
  const options = { method: 'POST', body: JSON.stringify({ adyenPaymentDetailsRequest: detailsData }) };
  return fetchDecoded(endpoints.paymentDetails(orderId), ExtendedPaymentResponseDecoder, options, RETRIES);
}

/** How an order is to be paid. */
export interface InitiatePaymentBody {
  storedPaymentMethodId?: number;
  /** Set when the method isn't a stored one. */
  paymentType?: string;
  shouldStoreCard: boolean;
  /** The codes of the gift cards to pay with. */
  valueCodes: string[];
  orderUserInfo: OrderUserInfo;
}

export const initiatePaymentEntur = (
  orderId: string,
  body?: InitiatePaymentBody,
  headers?: RequestHeaders,
): Promise<InitiatePaymentEnturResponse> =>
  fetchDecoded(endpoints.initiatePaymentEntur(orderId), InitiatePaymentEnturResponseDecoder, {
    method: 'POST',
    body: body && JSON.stringify(body),
    headers,
  });

export const capturePaymentEntur = (orderId: string): Promise<unknown> =>
  baseFetch(endpoints.capturePaymentEntur(orderId), { method: 'POST', headers: ACCEPT }, RETRIES);

export async function getGiftCard(valueCode: string, patience?: number): Promise<GiftCard> {
  if (!valueCode) throw new Error('No valueCode');
  return fetchDecoded(endpoints.getGiftCard(valueCode), GiftCardDecoder, { patience });
}

/** An empty list after any failure: a warning that can't be given must not stop a payment. */
export const getSimilarTrips = (orderId: string): Promise<GetSimilarTripsResponse> =>
  baseFetchGet(endpoints.similarTrips(orderId), GetSimilarTripsResponseDecoder).catch(() => []);

const agreementsUrl = (userId: string) => urlPath`${bookingBaseUrl}/api/users/${userId}/payment-agreements`;

export async function getPaymentCards(userId: string): Promise<PaymentAgreement[]> {
  const agreements = (await baseFetch(agreementsUrl(userId))) as PaymentAgreement[];
  return agreements.filter(({ paymentCategory }) => paymentCategory === 'CARD');
}

export const addNewPaymentCard = (userId: string) =>
  baseFetch(agreementsUrl(userId), { method: 'POST', headers: ACCEPT }) as Promise<PaymentCardRegistration>;

export const authorizeNewPaymentCard = (userId: string, recurringPaymentId: string): Promise<unknown> =>
  baseFetch(urlPath`${agreementsUrl(userId)}/${recurringPaymentId}/authorize`, { method: 'PUT' });

export const deletePaymentCard = (userId: string, paymentAgreementId: string): Promise<unknown> =>
  baseFetch(urlPath`${agreementsUrl(userId)}/${paymentAgreementId}`, { method: 'DELETE' });

export const confirmSpotReservation = (orderId: string, body: unknown): Promise<unknown> =>
  baseFetch(urlPath`${bookingBaseUrl}/api/orders/${orderId}/bus/confirm-spot-reservation`, {
    method: 'POST',
    headers: ACCEPT,
    body: JSON.stringify(body),
    patience: 30_000,
  });
