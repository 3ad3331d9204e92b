import { LogSource } from '../../../core/logging/LogSource';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { OrderKind } from '../../../travel/orders/keptOrders';
import { seasonTicketPurchaseTimer } from '../../period-purchase/order/purchaseTimers';
import { useTimer } from '../../period-purchase/order/useTimer';
import { ContactPage } from '../ContactPage';
import type { SeasonTicketOrderParams } from '../SeasonTicketOrderParams';
import { createSeasonTicketBusOrder } from './seasonTicketBusApi';
import { ORIGIN } from './seasonTicketBusTexts';

export function SeasonTicketBusContactInfoScreen() {
  const { selectedProduct, departureDate, stopsKey = '' } = useRouteParams<SeasonTicketOrderParams>();
  const { stopTimer } = useTimer(seasonTicketPurchaseTimer);
  if (!selectedProduct || !departureDate) return null;
  return (
    <ContactPage
      kind="bus"
      orderKind={OrderKind.SEASON_TICKET}
      selectedProduct={selectedProduct}
      stopsKey={stopsKey}
      start={departureDate}
      createOrder={() => createSeasonTicketBusOrder(selectedProduct.id, departureDate)}
      failure={[LogSource.SEASON_TICKET, 'Failed to create order for season ticket bus']}
      originForTracking={ORIGIN}
      ending={{ onBought: () => stopTimer(ORIGIN) }}
    />
  );
}
