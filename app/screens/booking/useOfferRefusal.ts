import { isRefusal } from '../../core/http/TavoError';
import type { ItineraryOffer } from '../../travel/offers/ItineraryOffer';
import { useItineraryOfferContext } from '../../travel/offers/ItineraryOfferProvider';

/**
 * For an order that couldn't be made. Prices that the backend has said no to would be refused at each further press, too:
 * they are forgotten, so that the screen asks for today's.
 */
export function useOfferRefusal(): (error: unknown, offers: ItineraryOffer[]) => void {
  const [, dispatch] = useItineraryOfferContext();
  return (error, offers) => {
    if (isRefusal(error)) dispatch({ type: 'offers-refused', itineraryIds: offers.map((offer) => offer.itineraryId) });
  };
}
