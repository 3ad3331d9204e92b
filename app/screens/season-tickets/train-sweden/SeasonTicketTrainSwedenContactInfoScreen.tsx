/*
 * Collects what the shared contact page needs to order a Swedish train ticket: the ticket from the
 * route, its start date and a function that creates the order.
 */
import { LogSource } from '../../../core/logging/LogSource';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { OrderKind } from '../../../travel/orders/keptOrders';
import { useSalesInSweden } from '../../../travel/period-products/salesInSweden';
import { createSeasonTicketOrder } from '../../../travel/period-products/seasonTicketApi';
import { ContactPage } from '../ContactPage';
import type { SeasonTicketOrderParams } from '../SeasonTicketOrderParams';

export function SeasonTicketTrainSwedenContactInfoScreen() {
  const ticket = useRouteParams<SeasonTicketOrderParams>();
  const { departureDate } = ticket;
  // The sale source is looked up from the departure date inside createOrder, so it is read when
  // the order is made, not when the screen renders.
  const { getSaleSource } = useSalesInSweden();
  // The cast and the date passed below rely on this check.
  if (!ticket.selectedProduct || !departureDate) return null;
  return (
    <ContactPage
      kind="train"
      orderKind={OrderKind.SEASON_TICKET}
      ticket={ticket as SeasonTicketOrderParams}
      start={departureDate}
      createOrder={({ id }) => createSeasonTicketOrder(id, departureDate, { saleSource: getSaleSource(departureDate) })}
      failure={[LogSource.SEASON_TICKET, 'Failed to create order for season ticket train']}
      originForTracking="season-ticket-train-sweden"
    />
  );
}
