import { isPublicTransportLeg } from '../../../core/travel/legPredicates';
import { Box } from '../../../design-system/Box';
import type { BoughtLeg } from '../../tickets/model/boughtLeg';
import { TicketInfoAndSeats } from '../summary/TicketInfoAndSeats';
import { BaseTravelDetailsLegCard } from './BaseTravelDetailsLegCard';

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
