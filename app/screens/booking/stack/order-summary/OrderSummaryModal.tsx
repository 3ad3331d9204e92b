import { useState } from 'react';
import { getSelectedItinerary } from '../../bookingLabels';
import { BookingSummaryModal, type BookingSummaryModalProps } from '../../summary/BookingSummaryModal';
import { TripDirection } from '../../summary/TripDirection';
import { useOrderState } from '../state/orderState';
import { OrderSummaryContent } from './OrderSummaryContent';

interface OrderSummaryModalProps extends Omit<BookingSummaryModalProps, 'children' | 'roundTrip'> {
  showPriceDetails: boolean;
  isRoundTrip: boolean;
}

/** The current contents of the order. */
export function OrderSummaryModal({ showPriceDetails, isRoundTrip, ...modal }: OrderSummaryModalProps) {
  const { orderIfLoadingOrSuccess: order } = useOrderState();
  const [direction, setDirection] = useState<TripDirection>(TripDirection.OUTBOUND);
  if (!order) return null;
  const itineraries = order.journeys.map(({ originalItinerary }) => originalItinerary);
  const itinerary = getSelectedItinerary(itineraries, direction, isRoundTrip);
  return (
    <BookingSummaryModal
      {...modal}
      roundTrip={isRoundTrip ? { selectedTripDirection: direction, onToggleTripDirection: setDirection } : undefined}
    >
      {itinerary ? (
        <OrderSummaryContent
          itinerary={itinerary}
          order={order}
          showPriceDetails={showPriceDetails}
          isOutboundJourney={direction === TripDirection.OUTBOUND}
          isRoundTrip={isRoundTrip}
          totalPrice={modal.price}
        />
      ) : null}
    </BookingSummaryModal>
  );
}
