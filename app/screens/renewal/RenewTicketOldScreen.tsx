import moment, { type Moment } from 'moment-timezone';
import { useEffect, useEffectEvent } from 'react';
import { NavigationTopBar } from '../../components/layout/NavigationTopBar';
import { useNavigation } from '../../core/navigation/useNavigation';
import { useRouteParams } from '../../core/navigation/useRouteParams';
import { Box } from '../../design-system/Box';
import { ContentLoader } from '../../design-system/ContentLoader';
import { changeOrder } from '../../travel/orders/orderQueue';
import type { BookingDetails } from '../../travel/orders/orderRecords';
import { getOrder } from '../../travel/period-products/periodOrders';
import { changeTimePeriodTicket } from '../../travel/period-products/seasonTicketApi';
import type { Ticket } from '../../travel/trips/olderTicket';
import { seasonTicketPurchaseTexts } from '../period-purchase/seasonTicketPurchaseTexts';
import { OrderPage } from '../repeat-purchase/OrderPage';
import { useShownOrder } from '../repeat-purchase/useShownOrder';
import { OrderSummaryWithDateSelection } from './OrderSummaryWithDateSelection';
import { parseTicketEnd } from './parseTicketEnd';
import { logToPayment } from './renewalTracking';
import { renewTicketTexts as text } from './renewTicketTexts';

interface RenewTicketOldParams {
  /** The ID of the new order. This screen can't order the old ticket again, so it changes and pays this order. */
  orderId: string;
  /** The old ticket. */
  renewed?: Ticket;
  validToDateOfPreviousSeasonTicket?: string;
}

/** Changes the start, unless the order turns out to be paid. */
const changeStart = async (orderId: string, start: Moment): Promise<BookingDetails> =>
  (await changeOrder(orderId, () => changeTimePeriodTicket(orderId, start))) ?? getOrder(orderId);

/** Keeps the start of the order. If it has passed, moves it to now, or the traveller would lose the time since. */
const getOrderToPay = (orderId: string, start: Moment) =>
  moment().diff(start, 'minutes') > 0 ? changeStart(orderId, start) : getOrder(orderId);

/** Renews a season ticket of the older kind. */
export function RenewTicketOldScreen() {
  const { orderId = '', renewed, validToDateOfPreviousSeasonTicket: validTo } = useRouteParams<RenewTicketOldParams>();
  const navigation = useNavigation();
  const { order, isLoading, replaceOrder } = useShownOrder();
  const makeReady = useEffectEvent(() => {
    const end = parseTicketEnd(validTo);
    replaceOrder(() => (end ? changeStart(orderId, end) : getOrder(orderId)));
  });
  useEffect(() => makeReady(), []);
  return (
    <Box flex={1} backgroundColor="white">
      <NavigationTopBar title={text('confirm_purchase')} hideCloseButton />
      {order ? (
        <OrderPage
          order={order}
          isLoading={isLoading}
          createOrder={(start) => getOrderToPay(orderId, start)}
          renewed={renewed}
          onToPayment={() => logToPayment(validTo)}
          onPaymentFailure={() => navigation.goBack()}
          renderSummary={(product) => (
            <OrderSummaryWithDateSelection
              product={product}
              validToDateOfPreviousSeasonTicket={validTo}
              onChangeCurrentTime={(start) => replaceOrder(() => changeStart(orderId, start))}
            />
          )}
        />
      ) : null}
      {!order && isLoading ? (
        <ContentLoader flex={1} justifyContent="center">
          {seasonTicketPurchaseTexts('creating_order')}
        </ContentLoader>
      ) : null}
    </Box>
  );
}
