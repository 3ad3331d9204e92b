import { BaseTravelDetailsLegCard } from '../../../travel/leg-cards/BaseTravelDetailsLegCard';
import { isFullyCancelledLeg, isPublicTransportLeg } from '../../../travel/legs/legPredicates';
import type { BoughtLeg } from '../../../travel/trips/boughtLeg';
import type { BoughtItinerary } from '../../../travel/trips/trip';
import { LegTickets } from './LegTickets';
import { PlatformButton } from './platform-marking/PlatformButton';

interface TicketTravelDetailsLegCardProps {
  leg: BoughtLeg;
  itinerary: BoughtItinerary;
  isCancelled: boolean;
  isOver: boolean;
  navigateToMap: () => void;
}

/** One ride of a bought trip, with the traveller's seat. */
export function TicketTravelDetailsLegCard({ leg, isCancelled, ...journey }: TicketTravelDetailsLegCardProps) {
  if (!isPublicTransportLeg(leg)) return null;
  return (
    <BaseTravelDetailsLegCard leg={leg} {...journey}>
      <LegTickets leg={leg} />
      {isCancelled || isFullyCancelledLeg(leg) ? null : <PlatformButton leg={leg} />}
    </BaseTravelDetailsLegCard>
  );
}
