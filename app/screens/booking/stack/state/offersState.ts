import { useAtomValue, useStore } from 'jotai';
import { useMemo } from 'react';
import { GlobalStateKeys } from '../../../../core/state/GlobalStateKeys';
import type { ItineraryOffer } from '../../../../travel/offers/ItineraryOffer';
import { noParty, type Party } from '../../../../travel/passengers/Party';
import { sortByDepartureAscending } from '../../summary/bookedLegs';
import { createPurchaseAtom } from './createPurchaseAtom';

/** What is being bought, the way out first. */
export const offersAtom = createPurchaseAtom<{ offers: ItineraryOffer[] }>({
  key: GlobalStateKeys.Offers,
  default: { offers: [] },
});
/** For whom it was priced. The search may be for others by now. */
export const partyAtom = createPurchaseAtom<Party>({ key: 'BookingParty', default: noParty });

/** Sorts the given list itself, so that what the caller makes of the same offers next is in travel order too. */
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
