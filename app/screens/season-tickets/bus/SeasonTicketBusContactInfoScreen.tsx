import { LogSource } from '../../../core/logging/LogSource';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { OrderKind } from '../../../travel/orders/keptOrders';
import { seasonTicketPurchaseTimer, useTimer } from '../../period-purchase/order/purchaseDuration';
import { ContactPage } from '../ContactPage';
import type { SeasonTicketOrderParams } from '../SeasonTicketOrderParams';
import { createSeasonTicketBusOrder } from './seasonTicketBusApi';
import { SEASON_TICKET_BUS_ORIGIN } from './seasonTicketBusTexts';

export function SeasonTicketBusContactInfoScreen() {
  const ticket = useRouteParams<SeasonTicketOrderParams>();
  const { departureDate } = ticket;
  const { stopTimer } = useTimer(seasonTicketPurchaseTimer);
  if (!ticket.selectedProduct || !departureDate) return null;
  return (
    <ContactPage
      kind="bus"
      orderKind={OrderKind.SEASON_TICKET}
      ticket={ticket as SeasonTicketOrderParams}
      start={departureDate}
      createOrder={({ id }) => createSeasonTicketBusOrder(id, departureDate)}
      failure={[LogSource.SEASON_TICKET, 'Failed to create order for season ticket bus']}
      originForTracking={SEASON_TICKET_BUS_ORIGIN}
      ending={{ onBought: () => stopTimer(SEASON_TICKET_BUS_ORIGIN) }}
    />
  );
}
