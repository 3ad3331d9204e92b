import moment, { type Moment } from 'moment-timezone';
import useSWR, { type SWRConfiguration } from 'swr';
import { GlobalSWRKeys } from '../../../core/remoteData/GlobalSWRKeys';
import { userIdAtom } from '../../../core/session/userIdAtom';
import { appStore } from '../../../core/state/appStore';
import { getKeyOfRoute, type TaxiAddress, type TaxiRoute } from '../../../travel/taxi/TaxiAddress';
import { postAnonymousPriceRequest, postPriceRequest } from '../../../travel/taxi/taxiApi';
import type { TaxiOffer } from '../../../travel/taxi/taxiOffer';

/** A time that has passed means now, as whoever travels now has chosen it some moments ago. */
export const getPickupTimeString = (pickupTime?: Moment): string =>
  (pickupTime?.isAfter() ? pickupTime : moment()).format();

/** Each route and time have prices of their own, and so has each visit: the last one may have ended in a lost payment. */
export const getOffersKey = (visit: string, route: TaxiRoute, pickupTime?: Moment) => [
  GlobalSWRKeys.TaxiOffers,
  visit,
  getKeyOfRoute(route),
  pickupTime?.valueOf(),
];

interface TaxiOrderToPrice {
  /** Another one each time that the list opens. */
  visit: string;
  pickUpAddress: TaxiAddress;
  dropOffAddress: TaxiAddress;
  pickupTime?: Moment | undefined;
  swrConfig?: SWRConfiguration<TaxiOffer[]>;
}

/** The prices of all companies. Waits for the first answer. */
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
