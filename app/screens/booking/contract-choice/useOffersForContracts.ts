import type { ItineraryV2 } from '../../../travel/itineraries/itineraryV2';
import { getBookableItineraryOffer } from '../../../travel/offers/ItineraryOffer';
import { useItineraryOfferRemoteData } from '../../../travel/offers/ItineraryOfferProvider';

export interface ItinerariesToBuy {
  outbound: ItineraryV2;
  return?: ItineraryV2 | undefined;
}

/** The prices on the chosen contracts. Both directions are bought together or not at all. */
export function useOffersForContracts({ outbound, return: back }: ItinerariesToBuy) {
  const outboundOffer = useItineraryOfferRemoteData(outbound.id);
  const returnOffer = useItineraryOfferRemoteData(back?.id ?? '');
  const wanted = back ? [outboundOffer, returnOffer] : [outboundOffer];
  const offers = wanted.flatMap((data) => (data.type === 'success' ? getBookableItineraryOffer(data.offer) : []));
  return {
    offers,
    isLoading: wanted.some(({ type }) => type === 'loading' || type === 'not-found'),
    hasFailed: wanted.some(({ type }) => type === 'failure'),
    isForSale: offers.length === wanted.length && offers.every(({ segmentOffers }) => segmentOffers.length > 0),
  };
}
