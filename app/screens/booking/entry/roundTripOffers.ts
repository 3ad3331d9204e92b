import { getPriceString } from '../../../core/formatting/money';
import type { ItineraryV2 } from '../../../travel/itineraries/itineraryV2';
import { getBookableItineraryOffer, type ItineraryOffer } from '../../../travel/offers/ItineraryOffer';
import { getPriceStringFromMultipleItineraries } from '../summary/bookingPrices';

/** The outbound journey, chosen before the return journey. */
export interface SelectedOutbound {
  itinerary: ItineraryV2;
  offer: ItineraryOffer;
}

export const hasItineraryOffer = <Chosen extends { offer?: ItineraryOffer }>(
  chosen: Chosen,
): chosen is Chosen & { offer: ItineraryOffer } => Boolean(chosen.offer);

/** The offers to buy, outbound first. */
export const getBookableItineraryOffers = (
  offer: ItineraryOffer,
  selectedOutbound?: SelectedOutbound,
): ItineraryOffer[] => [...(selectedOutbound ? [selectedOutbound.offer] : []), offer].map(getBookableItineraryOffer);

export const getItineraries = (itinerary: ItineraryV2, selectedOutbound?: SelectedOutbound) => ({
  outbound: selectedOutbound?.itinerary ?? itinerary,
  return: selectedOutbound && itinerary,
});

/** The price, for a return journey that of both directions. */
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
