import { JsonDecoder } from '../../core/decoding/JsonDecoder';
import { maybe } from '../../core/decoding/maybe';
import { lenientArray } from '../../core/decoding/recovery';
import { baseFetch } from '../../core/http/baseFetch';
import { baseFetchGet, baseFetchPost, decodeAndLogErrors } from '../../core/http/typedFetch';
import { urlPath } from '../../core/http/urlPath';
import { getUserId } from '../../core/session/userId';
import { getLanguage } from '../../core/texts/currentLanguage';
import { buildSettings } from '../../platform/buildSettings';
import { type TaxiAddress, TaxiAddressDecoder, type TaxiRoute } from './TaxiAddress';
import { TaxiOfferDecoder } from './taxiOffer';
import { TaxiPaymentInitiationDecoder, type TaxiPaymentRequest, TaxiPaymentStatusDecoder } from './taxiPayment';
import {
  LastUnratedTaxiTripDecoder,
  TaxiRatingDetailsDecoder,
  type TaxiRatingRequest,
  TaxiTripDetailsDecoder,
  TaxiTripListDecoder,
  type TaxiTripStatus,
  TaxiTripStatusDecoder,
} from './taxiTrip';

const service = `${buildSettings.TAXI_BASE_URL}/taxi`;
const { string, number, boolean } = JsonDecoder;

/**
 * The backend knows the traveller only by the token. Without it the list would be empty, even for somebody whose taxi
 * is on its way.
 */
const isPersonal = true;

/** Latitude, then longitude. */
export type PositionPair = [number, number];

type TaxiPriceRequestAddress = Omit<TaxiAddress, 'street'> & { streetName: string };

interface TaxiPriceRequest {
  origin: TaxiPriceRequestAddress;
  destination: TaxiPriceRequestAddress;
  /** When the taxi should pick up the traveller. */
  arriveAt: string;
}

const toPriceRequestAddress = ({
  street,
  houseNumber,
  district,
  postalCode,
  latitude,
  longitude,
}: TaxiAddress): TaxiPriceRequestAddress => ({
  streetName: street,
  houseNumber,
  district,
  postalCode,
  latitude,
  longitude,
});

const toPriceRequest = ({ from, to }: TaxiRoute, arriveAt: string): TaxiPriceRequest => ({
  origin: toPriceRequestAddress(from),
  destination: toPriceRequestAddress(to),
  arriveAt,
});

export const postPriceRequest = (route: TaxiRoute, arriveAt: string) => {
  const userId = getUserId() ?? '';
  return baseFetchPost(
    urlPath`${service}/price-request/${userId}`,
    { userId, ...toPriceRequest(route, arriveAt) },
    JsonDecoder.array(TaxiOfferDecoder, 'TaxiOfferDecoder'),
    { isPersonal },
  );
};

export const postAnonymousPriceRequest = (route: TaxiRoute, arriveAt: string) =>
  baseFetchPost(
    `${service}/price-request/anonymous`,
    toPriceRequest(route, arriveAt),
    JsonDecoder.array(TaxiOfferDecoder, 'OfferDecoder'),
  );

export const fetchAddressFromLatLng = (latitude: string, longitude: string) =>
  baseFetchGet(urlPath`${service}/address?latitude=${latitude}&longitude=${longitude}`, TaxiAddressDecoder);

const PositionDecoder = JsonDecoder.array(number, 'PositionDecoder').chain((pair) =>
  pair.length === 2 ? JsonDecoder.succeed : JsonDecoder.fail('PositionDecoder: expected two numbers'),
);

const TaxiSearchPlaceDecoder = JsonDecoder.object<TaxiSearchPlace>(
  {
    resultType: string,
    id: string,
    title: string,
    vicinity: JsonDecoder.failover('', string),
    position: PositionDecoder.map((pair) => pair as PositionPair),
  },
  'TaxiSearchPlaceDecoder',
);

/** A search result whose full address has to be looked up. */
export interface TaxiSearchPlace {
  resultType: string;
  id: string;
  title: string;
  vicinity: string;
  position: PositionPair;
}

export const fetchPlaces = (query: string, position?: PositionPair): Promise<TaxiSearchPlace[]> =>
  baseFetchGet(
    urlPath`${service}/places?query=${query}` + (position ? `&position=${position.join(',')}` : ''),
    lenientArray(TaxiSearchPlaceDecoder, 'TaxiSearchPlacesDecoder'),
  );

export const initiateVippsPayment = (request: TaxiPaymentRequest) =>
  baseFetchPost(`${service}/payments`, request, TaxiPaymentInitiationDecoder);

export const getPaymentStatus = (offerId: string) =>
  baseFetchGet(urlPath`${service}/payments/${offerId}`, TaxiPaymentStatusDecoder, { patience: 10_000, isPersonal });

/** The status of the given ride, or of the traveller's current one. */
export async function fetchTripStatusForActiveTrip(tripId?: string): Promise<TaxiTripStatus | undefined> {
  const url = `${service}/active-trip-status`;
  const options = { method: 'GET', patience: 15_000, isPersonal };
  const json = await baseFetch(tripId ? urlPath`${url}?tripId=${tripId}` : url, options);
  return json === undefined ? undefined : decodeAndLogErrors(json, TaxiTripStatusDecoder);
}

export const fetchTaxiTripDetails = (tripId: string) =>
  baseFetchGet(urlPath`${service}/trips/${tripId}`, TaxiTripDetailsDecoder, { patience: 15_000 });

interface TaxiCancelResult {
  successfullyCancelled: boolean;
}

export const cancelTaxiTrip = (tripId: string) =>
  baseFetchPost(
    urlPath`${service}/trips/${tripId}/cancel`,
    {},
    JsonDecoder.object<TaxiCancelResult>({ successfullyCancelled: boolean }, 'TaxiCancelResultDecoder'),
  );

export const resendReceipt = (tripId: string) =>
  baseFetch(urlPath`${service}/trips/${tripId}/receipt`, { method: 'POST' });

export const fetchRatingDetails = (tripId: string) =>
  baseFetchGet(urlPath`${service}/trips/${tripId}/rating`, TaxiRatingDetailsDecoder);

export const postTaxiRatingAndTags = (tripId: string, rating: TaxiRatingRequest) =>
  baseFetch(urlPath`${service}/trips/${tripId}/rating`, { method: 'POST', body: JSON.stringify(rating) });

export const fetchRatingTags = () =>
  baseFetchGet(`${service}/rating-tags?language=${getLanguage()}`, JsonDecoder.array(string, 'TaxiRatingTagsDecoder'));

/** Has a short time limit: after that, the rating is asked for at the next start. */
export const fetchLastUnratedTrip = () =>
  baseFetchGet(`${service}/last-unrated-trip`, LastUnratedTaxiTripDecoder, { patience: 5000 });

export const fetchTaxiActiveTrips = () => baseFetchGet(`${service}/active-trips`, TaxiTripListDecoder, { isPersonal });
export const fetchTaxiCompletedTrips = () =>
  baseFetchGet(`${service}/completed-trips`, TaxiTripListDecoder, { isPersonal });

const RoutingDecoder = JsonDecoder.object(
  { routes: JsonDecoder.array(JsonDecoder.object({ durationInSeconds: maybe(number) }, 'RouteDecoder'), 'Routes') },
  'RoutingDecoder',
);

/** In seconds; undefined if it isn't known. Never rejects. */
export async function fetchEstimatedTravelTime(
  origin: PositionPair,
  destination: PositionPair,
): Promise<number | undefined> {
  try {
    const url = `${buildSettings.BASE_URL}/location/routing/v1?from=${origin.join(',')}&to=${destination.join(',')}`;
    const answer = RoutingDecoder.decode(await baseFetch(url, { method: 'GET' }));
    return answer.isOk ? answer.value.routes[0]?.durationInSeconds : undefined;
  } catch {
    return undefined;
  }
}
