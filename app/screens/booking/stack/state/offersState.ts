import { useAtomValue, useStore } from 'jotai';
import { useMemo } from 'react';
import { GlobalStateKeys } from '../../../../core/state/GlobalStateKeys';
import type { ItineraryOffer } from '../../../../travel/offers/ItineraryOffer';
import { noParty, type Party } from '../../../../travel/passengers/Party';
import { sortByDepartureAscending } from '../../summary/bookedLegs';
import { createPurchaseAtom } from './createPurchaseAtom';

/** The offers being bought, outbound first. */
export const offersAtom = createPurchaseAtom<{ offers: ItineraryOffer[] }>({
  key: GlobalStateKeys.Offers,
  default: { offers: [] },
});
/** The party for whom the offers were priced. The search may have changed. */
export const partyAtom = createPurchaseAtom<Party>({ key: 'BookingParty', default: noParty });

/** Sorts the given array in place, so that the caller's later use of these offers is in travel order as well. */
const sortSegmentOffers = (offer: ItineraryOffer): ItineraryOffer => ({
  ...offer,
  segmentOffers: offer.segmentOffers.sort((one, other) =>
    sortByDepartureAscending(one.segmentMetadata?.departureScheduled, other.segmentMetadata?.departureScheduled),
  ),
});

export function useOffersState() {
  const { offers } = useAtomValue(offersAtom);
  const party = useAtomValue(partyAtom);
  const store = useStore();
  const initiateOffers = useMemo(
    () => (given: ItineraryOffer[], travelling: Party) => {
      store.set(offersAtom, { offers: given.map(sortSegmentOffers) });
      store.set(partyAtom, travelling);
    },
    [store],
  );
  return { offers: offers.length > 0 ? offers : undefined, party, initiateOffers };
}
