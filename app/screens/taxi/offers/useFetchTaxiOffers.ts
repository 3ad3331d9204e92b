import moment, { type Moment } from 'moment-timezone';
import useSWR, { type SWRConfiguration } from 'swr';
import { GlobalSWRKeys } from '../../../core/remoteData/GlobalSWRKeys';
import { userIdAtom } from '../../../core/session/userIdAtom';
import { appStore } from '../../../core/state/appStore';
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
  const fetchOffers = () => {
    const post = appStore.get(userIdAtom) ? postPriceRequest : postAnonymousPriceRequest;
    return post(route, getPickupTimeString(pickupTime));
  };
  const { data = [], ...others } = useSWR<TaxiOffer[]>(getOffersKey(visit, route, pickupTime), fetchOffers, {
    ...swrConfig,
    suspense: true,
    revalidateOnMount: true,
  });
  return { ...others, data };
}
