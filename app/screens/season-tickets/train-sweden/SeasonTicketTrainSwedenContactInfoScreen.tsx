import { LogSource } from '../../../core/logging/LogSource';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { OrderKind } from '../../../travel/orders/keptOrders';
import { useSalesInSweden } from '../../../travel/period-products/salesInSweden';
import { createSeasonTicketOrder } from '../../../travel/period-products/seasonTicketApi';
import { ContactPage } from '../ContactPage';
import type { SeasonTicketOrderParams } from '../SeasonTicketOrderParams';

export function SeasonTicketTrainSwedenContactInfoScreen() {
  const { selectedProduct, departureDate, stopsKey = '' } = useRouteParams<SeasonTicketOrderParams>();
  const { getSaleSource } = useSalesInSweden();
  if (!selectedProduct || !departureDate) return null;
  return (
    <ContactPage
      kind="train"
      orderKind={OrderKind.SEASON_TICKET}
      selectedProduct={selectedProduct}
      stopsKey={stopsKey}
      start={departureDate}
      createOrder={() =>
        createSeasonTicketOrder(selectedProduct.id, departureDate, { saleSource: getSaleSource(departureDate) })
      }
      failure={[LogSource.SEASON_TICKET, 'Failed to create order for season ticket train']}
      originForTracking="season-ticket-train-sweden"
    />
  );
}
