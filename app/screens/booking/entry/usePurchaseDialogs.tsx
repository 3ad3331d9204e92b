import { useDisclosure } from '../../../components/dialogs/useDisclosure';
import { useLoginState } from '../../../core/session/loginState';
import { PartiallyBookableInfoBox } from '../../../travel/itineraries/PartiallyBookableInfoBox';
import { isItineraryOfferPartiallyBookable } from '../../../travel/offers/ItineraryOffer';
import { BottomLoginModal } from '../../user-account/login/BottomLoginModal';
import type { Purchase } from './usePurchaseStart';

/** What a traveller must know or do before a purchase starts: that only a part is sold, and to sign in. */
export function usePurchaseDialogs({ itinerary, offer, roundTripDirection }: Purchase, startPurchase: () => void) {
  const [{ isLoggedIn }] = useLoginState();
  const login = useDisclosure();
  const partialInfo = useDisclosure();

  const continueSignedIn = () => {
    if (isLoggedIn || roundTripDirection?.type === 'outward') startPurchase();
    else login.onOpen();
  };
  return {
    onContinue() {
      if (isItineraryOfferPartiallyBookable(offer)) partialInfo.onOpen();
      else continueSignedIn();
    },
    dialogs: (
      <>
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
    ),
  };
}
