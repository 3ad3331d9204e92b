import { DistributionSource } from '../../../../travel/sale-systems/DistributionSource';
import { References } from '../../../../travel/trips/card-parts/References';
import type { Ticket } from '../../../../travel/trips/olderTicket';
import { isPeriodTicketBus } from '../../../../travel/trips/olderTicketRules';

/** The ticket's ids in the sales systems. */
export const TicketReferences = ({ ticket }: { ticket: Ticket }) => (
  <References
    orderId={ticket.originalOrderId ?? ''}
    externalReferences={[
      { id: ticket.orderId, source: isPeriodTicketBus(ticket) ? DistributionSource.TURNIT : DistributionSource.ENTUR },
    ]}
  />
);
