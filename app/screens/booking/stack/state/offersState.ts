import { useAtomValue, useStore } from 'jotai';
import { useMemo } from 'react';
import { GlobalStateKeys } from '../../../../core/state/GlobalStateKeys';
import type { ItineraryOffer } from '../../../../travel/offers/ItineraryOffer';
import { sortByDepartureAscending } from '../../summary/legRules';
import { createPurchaseAtom } from './createPurchaseAtom';

/** What is being bought, the way out first. */
export const offersAtom = createPurchaseAtom<{ offers: ItineraryOffer[] }>({
  key: GlobalStateKeys.Offers,
  default: { offers: [] },
});

/** Sorts the given list itself, so that what the caller makes of the same offers next is in travel order too. */
const sortSegmentOffers = (offer: ItineraryOffer): ItineraryOffer => ({
  ...offer,
  segmentOffers: offer.segmentOffers.sort((one, other) =>
    sortByDepartureAscending(one.segmentMetadata?.departureScheduled, other.segmentMetadata?.departureScheduled),
  ),
});

export function useOffersState() {
  const { offers } = useAtomValue(offersAtom);
  const store = useStore();
  const initiateOffers = useMemo(
    () => (given: ItineraryOffer[]) => store.set(offersAtom, { offers: given.map(sortSegmentOffers) }),
    [store],
  );
  return { offers: offers.length > 0 ? offers : undefined, initiateOffers };
}
