import type { OrderToPay } from '../../travel/orders/keptOrders';
import { getOrder } from '../../travel/period-products/periodOrders';
import type { AvailableSeasonTicket } from '../../travel/period-products/seasonTicketProducts';
import { ContactInfoForm } from '../period-purchase/contact/ContactInfoForm';
import { useContactInfo } from '../period-purchase/contact/useContactInfo';
import { SeasonTicketFooter, type SeasonTicketKind } from '../period-purchase/footers/SeasonTicketFooter';
import { PurchaseDrawer } from '../period-purchase/order/PurchaseDrawer';
import { usePurchase } from '../period-purchase/order/usePurchase';
import { seasonTicketPurchaseTexts } from '../period-purchase/seasonTicketPurchaseTexts';
import { SummaryPage } from './SummaryPage';

interface ContactPageProps {
  kind: SeasonTicketKind;
  orderKind: OrderToPay['kind'];
  selectedProduct: AvailableSeasonTicket;
  /** Tells this way from others. */
  stopsKey: string;
  createOrder: () => Promise<{ id: string }>;
  originForTracking: string;
  /** How the purchase ends when it isn't with a trip. */
  ending?: Parameters<typeof usePurchase>[0];
}

/** Who buys a ticket, and the way to pay for it. */
export function ContactPage({
  kind,
  orderKind,
  selectedProduct,
  stopsKey,
  createOrder,
  originForTracking,
  ending,
}: ContactPageProps) {
  const contact = useContactInfo();
  const purchase = usePurchase(ending);
  const pay = () => {
    if (!contact.check()) return;
    purchase.pay({
      kind: orderKind,
      stops: stopsKey,
      price: selectedProduct.totalPrice,
      async createOrder() {
        await contact.save();
        return getOrder((await createOrder()).id);
      },
    });
  };
  return (
    <>
      <SummaryPage
        isBusy={purchase.isBusy}
        footer={
          <SeasonTicketFooter
            kind={kind}
            selectedProduct={selectedProduct}
            primaryButtonText={seasonTicketPurchaseTexts('go_to_payment')}
            onPressPrimaryButton={pay}
            purchase={purchase}
          />
        }
      >
        <ContactInfoForm contact={contact} originForTracking={originForTracking} />
      </SummaryPage>
      <PurchaseDrawer drawer={purchase.drawer} />
    </>
  );
}
