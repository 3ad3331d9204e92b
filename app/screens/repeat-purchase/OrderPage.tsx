import moment, { type Moment } from 'moment-timezone';
import { type ReactNode, useRef } from 'react';
import { useDisclosure } from '../../components/dialogs/useDisclosure';
import { Page } from '../../components/layout/Page';
import { getAmountFromOereWithCurrency } from '../../core/formatting/money';
import { useRedraw } from '../../core/lifecycle/useRedraw';
import { rememberTraveller } from '../../core/session/rememberTraveller';
import { Box } from '../../design-system/Box';
import { StaticAlert } from '../../design-system/StaticAlert';
import { OrderKind } from '../../travel/orders/keptOrders';
import { type Product, productIsZoneTicket } from '../../travel/orders/orderedProduct';
import type { BookingDetails } from '../../travel/orders/orderRecords';
import { orderTexts } from '../../travel/orders/orderTexts';
import { SimilarTripQuestion } from '../payment/drawer/SimilarTripQuestion';
import { RenewalFooter } from '../period-purchase/footers/RenewalFooter';
import { nameTicket } from '../period-purchase/order/nameTicket';
import { PurchaseDrawer } from '../period-purchase/order/PurchaseDrawer';
import { usePurchase } from '../period-purchase/order/usePurchase';

interface OrderPageProps {
  order: BookingDetails;
  /** Another order is to take its place. */
  isLoading: boolean;
  /** Gives the order to pay, which begins at that time or, once it has passed, now. */
  createOrder: (start: Moment) => Promise<BookingDetails>;
  onToPayment?: () => void;
  /** Whether the traveller holds the same from that time on already, and may not know it. */
  isHeldFrom?: (start: Moment) => boolean;
  /** What the order buys. */
  renderSummary: (product: Product) => ReactNode;
  /** In place of the order when no other could take its place. A payment that is under way goes on. */
  failure?: ReactNode;
  /** For an order that no press here can replace: leads to where a new one is made. */
  onPaymentFailure?: () => void;
}

const CLOCK_PERIOD = 10_000;

/** Milliseconds for which a new order would be no better: its ticket may have begun so long ago. */
const FRESH_FOR = 60_000;

/** Gives the order that is shown, once, while it is fresh and the traveller's own. After that another press needs another. */
function useFreshOrder(order: BookingDetails): () => BookingDetails | undefined {
  const shown = useRef<{ order: BookingDetails; since: number; isForTraveller: () => boolean }>(undefined);
  if (shown.current?.order.id !== order.id) {
    shown.current = { order, since: Date.now(), isForTraveller: rememberTraveller() };
  }
  // Whoever signs in presses once more what was there before: by then another order may have taken its place.
  return () => {
    if (!shown.current) return undefined;
    const { order: latest, since, isForTraveller } = shown.current;
    shown.current.since = 0;
    return Date.now() - since < FRESH_FOR && isForTraveller() ? latest : undefined;
  };
}

/** A ticket that is bought once more, from its order to the payment. */
export function OrderPage({
  order,
  isLoading,
  createOrder,
  onToPayment,
  isHeldFrom,
  renderSummary,
  failure,
  onPaymentFailure,
}: OrderPageProps) {
  const purchase = usePurchase({ onFailure: onPaymentFailure });
  const takeFreshOrder = useFreshOrder(order);
  const question = useDisclosure();
  const wantsAnother = useRef(false);
  useRedraw(CLOCK_PERIOD);
  const [product] = order.periodTickets;
  if (!product?.priceOptions?.[0]) {
    return (
      <StaticAlert variant="error" margin={3} accessibilityRole="alert">
        {orderTexts('create_order')}
      </StaticAlert>
    );
  }
  const { value, currency } = order.order.totalPrice;
  const toBuy = {
    kind: productIsZoneTicket(product) ? OrderKind.ZONE_TICKET : OrderKind.SEASON_TICKET,
    ticket: nameTicket(product),
    start: moment(product.validFrom),
    price: value,
    createOrder: async () => takeFreshOrder() ?? createOrder(moment(product.validFrom)),
  };
  const price = purchase.getPrice(toBuy);
  const priceText = getAmountFromOereWithCurrency(price, currency);
  const pay = () => {
    purchase.pay(toBuy);
    onToPayment?.();
  };
  const askAndPay = () => (isHeldFrom?.(toBuy.start) && !wantsAnother.current ? question.onOpen() : pay());
  const isBusy = isLoading || purchase.isBusy;
  if (failure) {
    return (
      <>
        <Box flex={1}>{failure}</Box>
        <PurchaseDrawer drawer={purchase.drawer} />
      </>
    );
  }
  return (
    <>
      <Box flex={1} backgroundColor="cloudy" style={{ pointerEvents: isBusy ? 'none' : 'auto' }}>
        <Page tabIndex={0} backgroundColor="cloudy" padding={3} gap={3}>
          {renderSummary(product)}
        </Page>
        <RenewalFooter
          product={product}
          priceText={priceText}
          isFree={price === 0}
          hasPriceChanged={purchase.hasPriceChanged(toBuy)}
          onToPaymentPressed={askAndPay}
          isLoadingBooking={isBusy}
        />
      </Box>
      <SimilarTripQuestion
        warning={{
          isOpen: question.isOpen,
          reason: 'renewed',
          close: question.onClose,
          dismiss() {
            wantsAnother.current = true;
            question.onClose();
          },
        }}
        onContinuePurchase={pay}
        onClose={() => {}}
      />
      <PurchaseDrawer drawer={purchase.drawer} />
    </>
  );
}
