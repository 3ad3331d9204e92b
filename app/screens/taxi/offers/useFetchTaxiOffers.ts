import moment, { type Moment } from 'moment-timezone';
import useSWR, { type SWRConfiguration } from 'swr';
import { GlobalSWRKeys } from '../../../core/remoteData/GlobalSWRKeys';
import { canBuy } from '../../../core/session/loginState';
import { getKeyOfRoute, type TaxiAddress, type TaxiRoute } from '../../../travel/taxi/TaxiAddress';
import { postAnonymousPriceRequest, postPriceRequest } from '../../../travel/taxi/taxiApi';
import type { TaxiOffer } from '../../../travel/taxi/taxiOffer';

/** "Now" was chosen a moment ago, so a past time means the current one. */
export const getPickupTimeString = (pickupTime?: Moment): string =>
  (pickupTime?.isAfter() ? pickupTime : moment()).format();

/**
 * Cache key for the prices. It includes the visit, because an earlier visit's offers may already be part of a payment.
 */
export const getOffersKey = (visit: string, route: TaxiRoute, pickupTime?: Moment) => [
  GlobalSWRKeys.TaxiOffers,
  visit,
  getKeyOfRoute(route),
  pickupTime?.valueOf(),
];

interface TaxiOrderToPrice {
  /** A new id each time the list opens. */
  visit: string;
  pickUpAddress: TaxiAddress;
  dropOffAddress: TaxiAddress;
  pickupTime?: Moment | undefined;
  swrConfig?: SWRConfiguration<TaxiOffer[]>;
}

/** The offers of all companies. Suspends until the first response. */
export function useFetchTaxiOffers({ visit, pickUpAddress, dropOffAddress, pickupTime, swrConfig }: TaxiOrderToPrice) {
  const route = { from: pickUpAddress, to: dropOffAddress };
  const fetchOffers = async (): Promise<TaxiOffer[]> => {
    const arriveAt = getPickupTimeString(pickupTime);
    if (!canBuy()) return postAnonymousPriceRequest(route, arriveAt);
    return postPriceRequest(route, arriveAt).catch((error) => {
      if (canBuy()) throw error;
      return fetchOffers(); // the login turned out to have ended, but everybody may see prices
    });
  };
  const { data = [], ...others } = useSWR<TaxiOffer[]>(getOffersKey(visit, route, pickupTime), fetchOffers, {
    ...swrConfig,
    suspense: true,
    revalidateOnMount: true,
  });
  return { ...others, data };
}
