import { Box } from '../../../design-system/Box';
import type { BoughtLeg } from '../../../travel/trips/boughtLeg';
import { TicketInfoAndSeats } from '../summary/TicketInfoAndSeats';

/** What was bought for one ride, if that is told; the traveller looks for their seat here. */
export function LegTickets({ leg: { seats = [], products = [], addonProducts = [] } }: { leg: BoughtLeg }) {
  if (seats.length + products.length + addonProducts.length === 0) return null;
  return (
    <Box marginTop={2}>
      <TicketInfoAndSeats reservations={seats} products={products} addonProducts={addonProducts} />
    </Box>
  );
}
