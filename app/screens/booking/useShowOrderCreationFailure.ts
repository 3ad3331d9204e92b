import { useAlertState } from '../../components/dialogs/useAlertState';
import { isRefusal } from '../../core/http/TavoError';
import type { ItineraryOffer } from '../../travel/offers/ItineraryOffer';
import { useItineraryOfferContext } from '../../travel/offers/ItineraryOfferProvider';

/**
 * Tells the traveller that no order could be made, unless they have left. Prices that the backend has refused are
 * discarded, so that the screen loads new ones instead of failing again.
 */
export function useShowOrderCreationFailure() {
  const [, dispatch] = useItineraryOfferContext();
  const { showAlert } = useAlertState();
  return (error: unknown, offers: ItineraryOffer[], defaultText: string, hasLeft = false): void => {
    if (isRefusal(error)) dispatch({ type: 'offers-refused', itineraryIds: offers.map((offer) => offer.itineraryId) });
    if (!hasLeft) showAlert({ defaultText, error });
  };
}
