import { Box } from '../../../design-system/Box';
import { BaseTravelDetailsLegCard } from '../../../travel/leg-cards/BaseTravelDetailsLegCard';
import { isFullyCancelledLeg, isPublicTransportLeg } from '../../../travel/legs/legPredicates';
import type { BoughtLeg } from '../../../travel/trips/boughtLeg';
import type { BoughtItinerary } from '../../../travel/trips/trip';
import { TicketInfoAndSeats } from '../summary/TicketInfoAndSeats';
import { PlatformButton } from './platform-marking/PlatformButton';

interface TicketTravelDetailsLegCardProps {
  leg: BoughtLeg;
  itinerary: BoughtItinerary;
  isCancelled: boolean;
  navigateToMap: () => void;
}

/** One ride of a bought trip, with the traveller's place in it. */
export function TicketTravelDetailsLegCard({ leg, isCancelled, ...journey }: TicketTravelDetailsLegCardProps) {
  if (!isPublicTransportLeg(leg)) return null;
  const { seats = [], products = [], addonProducts = [] } = leg;
  const hasTicketInfo = seats.length + products.length + addonProducts.length > 0;
  return (
    <BaseTravelDetailsLegCard leg={leg} {...journey}>
      {hasTicketInfo ? (
        <Box marginTop={2}>
          <TicketInfoAndSeats reservations={seats} products={products} addonProducts={addonProducts} />
        </Box>
      ) : null}
      {isCancelled || isFullyCancelledLeg(leg) ? null : <PlatformButton leg={leg} />}
    </BaseTravelDetailsLegCard>
  );
}
