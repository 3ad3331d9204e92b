import type { Moment } from 'moment-timezone';
import { useFields } from '../../components/fields/useFields';
import type { LogSource } from '../../core/logging/LogSource';
import { useHasLoginEnded } from '../../core/session/endedLogin';
import type { OrderToPay } from '../../travel/orders/keptOrders';
import type { AvailableSeasonTicket } from '../../travel/period-products/seasonTicketProducts';
import { ContactInfoForm } from '../period-purchase/contact/ContactInfoForm';
import { type BuyerContactField, useContactInfo } from '../period-purchase/contact/useContactInfo';
import { SeasonTicketFooter, type SeasonTicketKind } from '../period-purchase/footers/SeasonTicketFooter';
import { PurchaseDrawer } from '../period-purchase/order/PurchaseDrawer';
import { getSeasonTicketKey } from '../period-purchase/order/productKeys';
import { usePurchase } from '../period-purchase/order/usePurchase';
import { orderFromFreshSearch } from '../period-purchase/search/orderFromFreshSearch';
import { seasonTicketPurchaseTexts } from '../period-purchase/seasonTicketPurchaseTexts';
import { SignInAgain } from '../user-account/login/SignInAgain';
import { orderSeasonTicket } from './orderSeasonTicket';
import type { SeasonTicketOrderParams } from './SeasonTicketOrderParams';
import { SummaryPage } from './SummaryPage';
import { useBackToSearch } from './useBackToSearch';

interface ContactPageProps {
  kind: SeasonTicketKind;
  orderKind: OrderToPay['kind'];
  ticket: Pick<SeasonTicketOrderParams, 'selectedProduct' | 'stopsKey' | 'search'>;
  start: Moment;
  createOrder: (product: AvailableSeasonTicket) => Promise<{ id: string }>;
  /** The log entry if creating the order fails. */
  failure: [LogSource, string];
  originForTracking: string;
  /** More options for `usePurchase`. */
  ending?: Parameters<typeof usePurchase>[0];
}

/** The buyer's contact data, with the button to pay. */
export function ContactPage({
  kind,
  orderKind,
  ticket: { selectedProduct, stopsKey, search },
  start,
  createOrder,
  failure,
  originForTracking,
  ending,
}: ContactPageProps) {
  const contact = useContactInfo();
  // Entries are kept and shown again after the next sign-in.
  const hasLoginEnded = useHasLoginEnded();
  const fields = useFields<BuyerContactField>();
  const purchase = usePurchase({ onFailure: useBackToSearch(), ...ending });
  const toBuy = {
    kind: orderKind,
    ticket: `${stopsKey} ${getSeasonTicketKey(selectedProduct)}`,
    start,
    price: selectedProduct.totalPrice,
    async createOrder() {
      await contact.save();
      return orderSeasonTicket(() => orderFromFreshSearch({ search, selectedProduct }, createOrder), ...failure);
    },
  };
  const pay = () => {
    const [wrongField] = contact.check();
    if (wrongField) fields.focus(wrongField);
    else purchase.pay(toBuy);
  };
  return (
    <>
      <SummaryPage
        isForm
        isBusy={purchase.isBusy}
        footer={
          hasLoginEnded ? null : (
            <SeasonTicketFooter
              kind={kind}
              selectedProduct={selectedProduct}
              primaryButtonText={seasonTicketPurchaseTexts(purchase.getPrice(toBuy) === 0 ? 'order' : 'go_to_payment')}
              onPressPrimaryButton={pay}
              purchase={purchase}
              toBuy={toBuy}
            />
          )
        }
      >
        {hasLoginEnded ? (
          <SignInAgain reason={seasonTicketPurchaseTexts('signed_out')} isScreenTitle />
        ) : (
          <ContactInfoForm contact={contact} getRef={fields.getRef} originForTracking={originForTracking} />
        )}
      </SummaryPage>
      <PurchaseDrawer drawer={purchase.drawer} acceptsGiftCards={kind !== 'bus'} />
    </>
  );
}
