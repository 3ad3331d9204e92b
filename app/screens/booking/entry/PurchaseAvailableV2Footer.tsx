import { useFocusEffect } from '@react-navigation/native';
import { useAtom } from 'jotai';
import { RESET } from 'jotai/utils';
import { useCallback, useEffect } from 'react';
import { useDisclosure } from '../../../components/dialogs/useDisclosure';
import { getPriceString } from '../../../core/formatting/money';
import { useLoginState } from '../../../core/session/loginState';
import { type ItineraryOffer, isItineraryOfferPartiallyBookable } from '../../../travel/offers/ItineraryOffer';
import { roundTripItinerarySelectionsAtom } from '../../../travel/search/roundTripItinerarySelectionsAtom';
import { BottomLoginModal } from '../../user-account/login/BottomLoginModal';
import { BookingStack } from '../index';
import { useOrderState } from '../stack/state/orderState';
import { BookingFooter } from '../summary/BookingFooter';
import { getPriceStringFromMultipleItineraries } from '../summary/bookingPrices';
import { TravelSummaryModal } from '../summary/TravelSummaryModal';
import { bookingEntryTexts as text } from './bookingEntryTexts';
import { PartiallyBookableInfoBox } from './PartiallyBookableInfoBox';
import { getItineraries, type SelectedOutbound } from './roundTripOffers';
import { type Purchase, useStartPurchase } from './useStartPurchase';

interface PurchaseAvailableV2FooterProps extends Purchase {
  disabled?: boolean | undefined;
}

/** The price of a journey, and the way into the booking stack. */
export function PurchaseAvailableV2Footer({ disabled = false, ...purchase }: PurchaseAvailableV2FooterProps) {
  const { itinerary, offer, roundTripDirection } = purchase;
  const isReturn = roundTripDirection?.type === 'return';
  const selectedOutbound = useSelectedOutbound(roundTripDirection?.type);
  const startPurchase = useStartPurchase(purchase, selectedOutbound);
  const [{ isLoggedIn }] = useLoginState();
  const { isOrderLoading } = useOrderState();
  const details = useDisclosure();
  const login = useDisclosure();
  const partialInfo = useDisclosure();

  useEffect(BookingStack.preload, []);

  const continueSignedIn = () => {
    if (isLoggedIn || roundTripDirection?.type === 'outward') startPurchase();
    else login.onOpen();
  };
  const onContinue = () => {
    if (isItineraryOfferPartiallyBookable(offer)) partialInfo.onOpen();
    else continueSignedIn();
  };

  const price = getPriceFromSelectedOffers(offer, isReturn, selectedOutbound?.offer);
  const offers = isReturn
    ? { outbound: selectedOutbound?.offer, return: offer }
    : { outbound: offer, return: undefined };
  const isDisabled = disabled || isOrderLoading;
  return (
    <>
      <BookingFooter
        buttonText={text('continue')}
        onButtonPressed={onContinue}
        isButtonLoading={isOrderLoading}
        isButtonDisabled={isDisabled}
        price={price}
        isPriceLoading={false}
        showFromPriceText
        onShowDetailsButtonPressed={details.onOpen}
      />
      <TravelSummaryModal
        itineraries={getItineraries(itinerary, isReturn, selectedOutbound)}
        offers={offers}
        isVisible={details.isOpen}
        onClose={details.onClose}
        buttonText={text('continue')}
        onGoForward={onContinue}
        showFromPriceText
        isGoForwardDisabled={isDisabled}
        isGoForwardLoading={isOrderLoading}
        totalPrice={price}
      />
      <PartiallyBookableInfoBox
        isVisible={partialInfo.isOpen}
        onContinue={() => {
          partialInfo.onClose();
          continueSignedIn();
        }}
        onCancel={partialInfo.onClose}
        itinerary={itinerary}
        itineraryOffer={offer}
      />
      <BottomLoginModal
        isVisible={login.isOpen}
        onClose={login.onClose}
        onValueConfirmed={() => {
          login.onClose();
          startPurchase();
        }}
      />
    </>
  );
}

/** The way out that goes with a way back. Back on the way out, by whatever road, an earlier choice of it is forgotten. */
function useSelectedOutbound(direction?: 'outward' | 'return'): SelectedOutbound | undefined {
  const [{ selectedOutbound }, setSelections] = useAtom(roundTripItinerarySelectionsAtom);
  useFocusEffect(
    useCallback(() => {
      if (direction === 'outward') setSelections(RESET);
    }, [direction, setSelections]),
  );
  return direction === 'return' ? selectedOutbound : undefined;
}

export function getPriceFromSelectedOffers(
  { minimumPrice }: ItineraryOffer,
  isReturn: boolean,
  outboundOffer?: ItineraryOffer,
): string | undefined {
  if (!minimumPrice) return undefined;
  if (!isReturn || !outboundOffer) return getPriceString(minimumPrice, true);
  const outboundPrice = outboundOffer.minimumPrice;
  return outboundPrice && getPriceStringFromMultipleItineraries([outboundPrice, minimumPrice], true);
}
