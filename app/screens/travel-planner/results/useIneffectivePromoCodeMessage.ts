import { useSetAtom } from 'jotai';
import { useEffect, useRef } from 'react';
import { bottomSnackbarStateAtom } from '../../../components/messages/BottomSnackbar';
import { hasDiscountValueTag } from '../../../travel/itineraries/value-tags/populateItinerariesWithTags';
import { type ItineraryOffer, isItineraryOfferPromoted } from '../../../travel/offers/ItineraryOffer';
import { useItineraryOfferContext } from '../../../travel/offers/ItineraryOfferProvider';
import { ItineraryOfferRequestState } from '../../../travel/offers/offerContextReducer';
import { usePriceKey } from '../../../travel/offers/priceKey';
import { searchResultTexts } from './searchResultTexts';

const hasDiscountTag = ({ segmentOffers }: ItineraryOffer): boolean =>
  segmentOffers.some(({ groups }) =>
    groups.some(({ valueTagForGroup }) => hasDiscountValueTag(valueTagForGroup?.valueTagType)),
  );

/**
 * Warns when a promotion code changes no price: prices are the only sign that a code is valid. Uses a snackbar, so that
 * the list doesn't move.
 */
export function useIneffectivePromoCodeMessage(offers: ItineraryOffer[]): void {
  const setSnackbar = useSetAtom(bottomSnackbarStateAtom);
  const [{ requests }] = useItineraryOfferContext();
  const { promocode } = usePriceKey();
  const isTold = useRef(false);
  const isKnown = requests.every(({ state }) => state !== ItineraryOfferRequestState.Loading);
  const isUseless =
    isKnown &&
    offers.some(({ minimumPrice }) => minimumPrice) &&
    !offers.some((offer) => hasDiscountTag(offer) || isItineraryOfferPromoted(offer));
  useEffect(() => {
    isTold.current = false;
  }, [promocode]);
  useEffect(() => {
    if (!promocode || !isUseless || isTold.current) return;
    isTold.current = true;
    setSnackbar({ text: searchResultTexts('useless_code')(promocode), variant: 'info' });
  }, [promocode, isUseless, setSnackbar]);
}
