import { LogSource } from '../../../core/logging/LogSource';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { OrderKind } from '../../../travel/orders/keptOrders';
import { createSeasonTicketBusOrder } from '../../../travel/period-products/seasonTicketBusApi';
import { ContactInfoForm } from '../../period-purchase/contact/ContactInfoForm';
import { useContactInfo } from '../../period-purchase/contact/useContactInfo';
import { SeasonTicketFooter } from '../../period-purchase/footers/SeasonTicketFooter';
import { PurchaseDrawer } from '../../period-purchase/order/PurchaseDrawer';
import { seasonTicketPurchaseTimer } from '../../period-purchase/order/purchaseTimers';
import { usePurchase } from '../../period-purchase/order/usePurchase';
import { useTimer } from '../../period-purchase/order/useTimer';
import { seasonTicketPurchaseTexts } from '../../period-purchase/seasonTicketPurchaseTexts';
import { orderSeasonTicket } from '../orderSeasonTicket';
import type { SeasonTicketOrderParams } from '../SeasonTicketOrderParams';
import { SummaryPage } from '../SummaryPage';
import { ORIGIN } from './seasonTicketBusTexts';

/** Who buys a bus ticket, and the way to pay for it. */
export function ContactInfoScreen() {
  const { selectedProduct, departureDate, stopsKey = '' } = useRouteParams<SeasonTicketOrderParams>();
  const contact = useContactInfo();
  const { stopTimer } = useTimer(seasonTicketPurchaseTimer);
  const purchase = usePurchase({ onBought: () => stopTimer(ORIGIN) });
  if (!selectedProduct || !departureDate) return null;
  const pay = () => {
    if (!contact.check()) return;
    purchase.pay({
      kind: OrderKind.SEASON_TICKET,
      stops: stopsKey,
      price: selectedProduct.totalPrice,
      async createOrder() {
        await contact.save();
        return orderSeasonTicket(
          () => createSeasonTicketBusOrder(selectedProduct.id, departureDate),
          LogSource.SEASON_TICKET,
          'Failed to create order for season ticket bus',
        );
      },
    });
  };
  return (
    <>
      <SummaryPage
        isBusy={purchase.isBusy}
        footer={
          <SeasonTicketFooter
            kind="bus"
            selectedProduct={selectedProduct}
            primaryButtonText={seasonTicketPurchaseTexts('go_to_payment')}
            onPressPrimaryButton={pay}
            purchase={purchase}
          />
        }
      >
        <ContactInfoForm contact={contact} originForTracking={ORIGIN} />
      </SummaryPage>
      <PurchaseDrawer drawer={purchase.drawer} />
    </>
  );
}
