import { LogSource } from '../../../core/logging/LogSource';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { OrderKind } from '../../../travel/orders/keptOrders';
import { useSalesInSweden } from '../../../travel/period-products/salesInSweden';
import { ContactPage } from '../../season-tickets/ContactPage';
import type { FlexTicketOrderParams } from './FlexTicketOrderParams';
import { createFlexTicketOrder } from './flexTicketSalesApi';
import { useAfterFlexTicketPayment } from './useAfterFlexTicketPayment';

export function FlexTicketContactInfoScreen() {
  const ticket = useRouteParams<FlexTicketOrderParams>();
  const { startDate } = ticket;
  const { getSaleSource } = useSalesInSweden();
  const ending = useAfterFlexTicketPayment();
  if (!ticket.selectedProduct || !startDate) return null;
  return (
    <ContactPage
      kind="flex"
      orderKind={OrderKind.FLEX_TICKET}
      ticket={ticket as FlexTicketOrderParams}
      start={startDate}
      createOrder={({ id }) => createFlexTicketOrder(id, startDate, getSaleSource(startDate))}
      failure={[LogSource.FLEX_TICKET, 'Failed to create order for flex ticket']}
      originForTracking="flexbillett-kontaktinfo"
      ending={ending}
    />
  );
}
