import { Box } from '../../../design-system/Box';
import type { BoughtLeg } from '../../../travel/trips/boughtLeg';
import { TicketInfoAndSeats } from '../summary/TicketInfoAndSeats';

/** The tickets, seats and extras bought for one ride. Hidden if the backend gives none. */
export function LegTickets({ leg: { seats = [], products = [], addonProducts = [] } }: { leg: BoughtLeg }) {
  if (seats.length + products.length + addonProducts.length === 0) return null;
  return (
    <Box marginTop={2}>
      <TicketInfoAndSeats reservations={seats} products={products} addonProducts={addonProducts} />
    </Box>
  );
}
