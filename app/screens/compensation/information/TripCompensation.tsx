import type { Trip } from '../../../travel/trips/trip';
import { tripContainsTavoLeg } from '../../../travel/trips/tripContainsTavoLeg';
import { CompensationAndDiscount } from './CompensationAndDiscount';
import { CompensationAndDiscountSeasonAndZoneTicketScreen } from './CompensationAndDiscountSeasonAndZoneTicketScreen';
import { getOperatorOfTicket } from './getOperatorOfTicket';
import { findOtherOperator } from './mapTripToOtherOperator';
import { NonTavoRefundDrawer } from './NonTavoRefundDrawer';

interface TripCompensationProps {
  trip: Trip;
  isVisible: boolean;
  onClose: () => void;
}

/** Explains where to claim compensation for a journey, depending on the responsible operator. */
export function TripCompensation({ trip, ...overlay }: TripCompensationProps) {
  if (tripContainsTavoLeg(trip)) return <CompensationAndDiscount {...overlay} />;
  if (findOtherOperator(trip)) return <NonTavoRefundDrawer {...overlay} trip={trip} />;
  return <CompensationAndDiscountSeasonAndZoneTicketScreen {...overlay} operator={getOperatorOfTicket(trip)} />;
}
