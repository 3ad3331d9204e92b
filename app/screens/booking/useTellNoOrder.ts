import { useAlertState } from '../../components/dialogs/useAlertState';
import { isRefusal } from '../../core/http/TavoError';
import type { ItineraryOffer } from '../../travel/offers/ItineraryOffer';
import { useItineraryOfferContext } from '../../travel/offers/ItineraryOfferProvider';

/**
 * Tells that an order couldn't be made, unless the traveller has left. Prices that the backend has said no to would be refused
 * at each further press, too: they are forgotten, so that the screen asks for today's.
 */
export function useTellNoOrder() {
  const [, dispatch] = useItineraryOfferContext();
  const { showAlert } = useAlertState();
  return (error: unknown, offers: ItineraryOffer[], defaultText: string, hasLeft = false): void => {
    if (isRefusal(error)) dispatch({ type: 'offers-refused', itineraryIds: offers.map((offer) => offer.itineraryId) });
    if (!hasLeft) showAlert({ defaultText, error });
  };
}
