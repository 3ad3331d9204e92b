import moment, { type Moment } from 'moment-timezone';
import { type ReactNode, useEffect, useRef } from 'react';
import { useDisclosure } from '../../components/dialogs/useDisclosure';
import { Page } from '../../components/layout/Page';
import { getAmountFromOereWithCurrency } from '../../core/formatting/money';
import { useOneAtATime } from '../../core/lifecycle/useOneAtATime';
import { useRerenderEvery } from '../../core/lifecycle/useRerenderEvery';
import { useNavigation } from '../../core/navigation/useNavigation';
import { createSameTravellerCheck } from '../../core/session/createSameTravellerCheck';
import { Box } from '../../design-system/Box';
import { StaticAlert } from '../../design-system/StaticAlert';
import { OrderKind } from '../../travel/orders/keptOrders';
import { type Product, productIsZoneTicket } from '../../travel/orders/orderedProduct';
import type { BookingDetails } from '../../travel/orders/orderRecords';
import { orderTexts } from '../../travel/orders/orderTexts';
import type { Ticket } from '../../travel/trips/olderTicket';
import type { RenewedTrip } from '../../travel/trips/renewal/orderRenewal';
import { awaitReloadedTrips } from '../../travel/trips/trips-state/awaitReloadedTrips';
import { SimilarTripQuestion } from '../payment/drawer/SimilarTripQuestion';
import { preloadPaymentMethods } from '../payment/methods/paymentMethodsState';
import { RenewalFooter } from '../period-purchase/footers/RenewalFooter';
import { PurchaseDrawer } from '../period-purchase/order/PurchaseDrawer';
import { getProductKey } from '../period-purchase/order/productKeys';
import { usePurchase } from '../period-purchase/order/usePurchase';
import { isRenewedAlready } from './isRenewedAlready';

interface OrderPageProps {
  order: BookingDetails;
  /** Another order is being made to replace this one. */
  isLoading: boolean;
  /** Makes the order to pay. Its ticket starts at `start`, or now if that has passed. */
  createOrder: (start: Moment) => Promise<BookingDetails>;
  onToPayment?: () => void;
  /** The old season ticket. If the traveller already has its next one, perhaps without knowing, the page asks first. */
  renewed?: RenewedTrip | Ticket | undefined;
  /** Renders what the order buys. */
  renderSummary: (product: Product) => ReactNode;
  /** Replaces the order if no new one could be made. A payment that has already started continues. */
  failure?: ReactNode;
  /** Called if a new order can't be made here. Leads to the screen where that is possible. */
  onPaymentFailure?: () => void;
}

const CLOCK_PERIOD = 10_000;

/** Milliseconds that an order can be paid as it is. Its ticket may have started at most this long ago. */
const FRESH_FOR = 60_000;

/** Returns the shown order once, if it is recent and belongs to the traveller. Otherwise a new order is needed. */
function useFreshOrder(order: BookingDetails): () => BookingDetails | undefined {
  const shown = useRef<{ order: BookingDetails; since: number; isForTraveller: () => boolean }>(undefined);
  useEffect(() => {
    if (shown.current?.order === order) return;
    shown.current = { order, since: Date.now(), isForTraveller: createSameTravellerCheck() };
  }, [order]);
  // Reads the ref late: a press is repeated after the sign-in, when another order may have replaced this one.
  return () => {
    if (!shown.current) return undefined;
    const { order: latest, since, isForTraveller } = shown.current;
    shown.current.since = 0;
    return Date.now() - since < FRESH_FOR && isForTraveller() ? latest : undefined;
  };
}

/** Buys a ticket again, from the order to its payment. */
export function OrderPage({
  order,
  isLoading,
  createOrder,
  onToPayment,
  renewed,
  renderSummary,
  failure,
  onPaymentFailure,
}: OrderPageProps) {
  const purchase = usePurchase({ onFailure: onPaymentFailure });
  const takeFreshOrder = useFreshOrder(order);
  const navigation = useNavigation();
  const check = useOneAtATime();
  const question = useDisclosure();
  const wantsAnother = useRef(false);
  useRerenderEvery(CLOCK_PERIOD);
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
    ticket: getProductKey(product),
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
  const askAndPay = async () => {
    if (renewed && !wantsAnother.current) {
      preloadPaymentMethods(); // at the same time, so that the traveller waits no longer
      await awaitReloadedTrips(); // another phone may have bought the next ticket since
      if (!navigation.isFocused()) return;
      if (isRenewedAlready(renewed, toBuy.start)) return question.onOpen();
    }
    pay();
  };
  const isBusy = isLoading || check.isBusy || purchase.isBusy;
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
          onToPaymentPressed={() => check.run(askAndPay)}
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
