import { useEffect } from 'react';
import { useDisclosure } from '../../../components/dialogs/useDisclosure';
import { BookingStack } from '..';
import { useOrderState } from '../stack/state/orderState';
import { BookingFooter } from '../summary/BookingFooter';
import { TravelSummaryModal } from '../summary/TravelSummaryModal';
import { bookingEntryTexts as text } from './bookingEntryTexts';
import { getItineraries, getPriceFromSelectedOffers, type SelectedOutbound } from './roundTripOffers';
import type { PurchaseStart } from './useBuyOrSearchReturn';
import { usePurchaseDialogs } from './usePurchaseDialogs';
import type { SignInToBuy } from './useSignInToBuy';
import { useStartPurchase } from './useStartPurchase';

interface PurchaseAvailableV2FooterProps extends PurchaseStart {
  /** Set for a return journey, because both are bought together. */
  selectedOutbound?: SelectedOutbound | undefined;
  disabled?: boolean | undefined;
  signIn: SignInToBuy;
}

/** The price of a journey, for the newer way of buying it. */
export function PurchaseAvailableV2Footer({
  disabled = false,
  selectedOutbound,
  signIn,
  ...purchase
}: PurchaseAvailableV2FooterProps) {
  const { itinerary, offer, roundTripDirection } = purchase;
  const isReturn = roundTripDirection?.type === 'return';
  const startPurchase = useStartPurchase(purchase, selectedOutbound);
  const price = getPriceFromSelectedOffers(offer, isReturn, selectedOutbound?.offer);
  const { onContinue, notice, dialogs } = usePurchaseDialogs({ ...purchase, price, signIn, startPurchase });
  const { isOrderLoading } = useOrderState();
  const details = useDisclosure();

  useEffect(BookingStack.preload, []);

  const offers = selectedOutbound
    ? { outbound: selectedOutbound.offer, return: offer }
    : { outbound: offer, return: undefined };
  const isDisabled = disabled || isOrderLoading;
  return (
    <>
      {notice}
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
        itineraries={getItineraries(itinerary, selectedOutbound)}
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
      {dialogs}
    </>
  );
}
