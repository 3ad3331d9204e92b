import type { BookedSegment } from '../../../travel/orders/journeyRecords';
import type { BookingDetails } from '../../../travel/orders/orderRecords';
import { SeatMapOfLeg } from './SeatMapOfLeg';

interface SeatReservationWhileBuyingProps {
  bookingDetails: BookingDetails;
  segment: BookedSegment;
  currentLegIndex: number;
  goBack: () => void;
  onSuccess: () => Promise<void> | void;
}

/** The seat step of the older way of buying. */
export function SeatReservationWhileBuying({ segment, currentLegIndex, ...props }: SeatReservationWhileBuyingProps) {
  const currentLeg = segment.legs[currentLegIndex];
  const isBus = segment.priceConfiguration.type?.includes('BUS') ?? false;
  return currentLeg ? <SeatMapOfLeg {...props} segment={segment} currentLeg={currentLeg} isBus={isBus} /> : null;
}
