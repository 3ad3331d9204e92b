import { useState } from 'react';
import { getPriceString } from '../../../core/formatting/money';
import type { ItineraryV2 } from '../../../travel/itineraries/itineraryV2';
import { hasTavoBusOnOffer } from '../../../travel/legs/isTavoBus';
import type { ItineraryOffer } from '../../../travel/offers/ItineraryOffer';
import { usePassengerSelectorButtonText } from '../../../travel/passengers/usePassengerSelectorButtonText';
import { BookingSummaryModal, type BookingSummaryModalProps } from './BookingSummaryModal';
import { getTravelSummary } from './getTravelSummary';
import { JourneyPrice, TotalPrice, TravelSummary } from './TravelSummary';
import { TripDirection } from './TripDirection';

interface TravelSummaryModalProps extends Omit<BookingSummaryModalProps, 'children' | 'price' | 'roundTrip'> {
  itineraries: { outbound: ItineraryV2; return?: ItineraryV2 | undefined };
  offers?: { outbound?: ItineraryOffer | undefined; return?: ItineraryOffer | undefined };
  totalPrice: string | undefined;
}

const getMinimumPrice = (offer: ItineraryOffer | undefined): string =>
  offer?.minimumPrice ? getPriceString(offer.minimumPrice, true) : '-';

/** What the traveller has chosen before there is an order. */
export function TravelSummaryModal({ itineraries, offers, totalPrice, ...modal }: TravelSummaryModalProps) {
  const [direction, setDirection] = useState<TripDirection>(TripDirection.OUTBOUND);
  const isRoundTrip = itineraries.return !== undefined;
  const isOutbound = !isRoundTrip || direction === TripDirection.OUTBOUND;
  const itinerary = isOutbound ? itineraries.outbound : (itineraries.return ?? itineraries.outbound);
  const offer = isOutbound ? offers?.outbound : offers?.return;
  const passengers = usePassengerSelectorButtonText(false, offer && hasTavoBusOnOffer(offer));
  return (
    <BookingSummaryModal
      {...modal}
      price={totalPrice}
      roundTrip={isRoundTrip ? { selectedTripDirection: direction, onToggleTripDirection: setDirection } : undefined}
    >
      <TravelSummary {...getTravelSummary(itinerary)} passengers={passengers} />
      {isRoundTrip ? <JourneyPrice price={getMinimumPrice(offer)} isOutboundJourney={isOutbound} /> : null}
      <TotalPrice price={totalPrice} />
    </BookingSummaryModal>
  );
}
