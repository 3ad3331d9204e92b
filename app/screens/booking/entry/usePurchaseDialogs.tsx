import { useEffect, useEffectEvent } from 'react';
import { useDisclosure } from '../../../components/dialogs/useDisclosure';
import { useCanBuy } from '../../../core/session/loginState';
import { PartiallyBookableInfoBox } from '../../../travel/itineraries/PartiallyBookableInfoBox';
import { isItineraryOfferPartiallyBookable } from '../../../travel/offers/ItineraryOffer';
import { PriceChangedNotice } from '../../../travel/orders/PriceChangedNotice';
import type { PurchaseStart } from './useBuyOrSearchReturn';
import type { SignInToBuy } from './useSignInToBuy';

interface PurchaseDialogs extends PurchaseStart {
  /** The price that the footer shows. */
  price: string | undefined;
  signIn: SignInToBuy;
  startPurchase: () => void;
}

/** Dialogs before a purchase starts: that only part of the journey is sold, and the sign-in. */
export function usePurchaseDialogs({
  itinerary,
  offer,
  roundTripDirection,
  price,
  signIn,
  startPurchase,
}: PurchaseDialogs) {
  const canBuy = useCanBuy();
  const partialInfo = useDisclosure();

  const goOnSignedIn = useEffectEvent(() => {
    if (signIn.compare(price)) startPurchase();
  });
  useEffect(() => {
    if (signIn.isPurchaseWaiting) goOnSignedIn();
  }, [signIn.isPurchaseWaiting]);

  const continueSignedIn = () => {
    if (canBuy || roundTripDirection?.type === 'outward') startPurchase();
    else signIn.ask(price);
  };
  return {
    onContinue() {
      if (isItineraryOfferPartiallyBookable(offer)) partialInfo.onOpen();
      else continueSignedIn();
    },
    notice: signIn.hasPriceChanged && price ? <PriceChangedNotice price={price} /> : null,
    dialogs: (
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
    ),
  };
}
