import { Box } from '../../../design-system/Box';
import { BaseTravelDetailsLegCard } from '../../../travel/leg-cards/BaseTravelDetailsLegCard';
import { isPublicTransportLeg } from '../../../travel/legs/legPredicates';
import type { BoughtLeg } from '../../../travel/trips/boughtLeg';
import { TicketInfoAndSeats } from '../summary/TicketInfoAndSeats';

/** One ride of a bought trip, with the traveller's place in it. */
export function TicketTravelDetailsLegCard({ leg }: { leg: BoughtLeg }) {
  if (!isPublicTransportLeg(leg)) return null;
  const { seats = [], products = [], addonProducts = [] } = leg;
  const hasTicketInfo = seats.length + products.length + addonProducts.length > 0;
  return (
    <BaseTravelDetailsLegCard leg={leg}>
      {hasTicketInfo ? (
        <Box marginTop={2}>
          <TicketInfoAndSeats reservations={seats} products={products} addonProducts={addonProducts} />
        </Box>
      ) : null}
    </BaseTravelDetailsLegCard>
  );
}
