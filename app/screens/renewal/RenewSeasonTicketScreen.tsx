import type { Moment } from 'moment-timezone';
import { NavigationTopBar } from '../../components/layout/NavigationTopBar';
import { useRouteParams } from '../../core/navigation/useRouteParams';
import { Box } from '../../design-system/Box';
import { type BookingDetails, OriginBookingDetails } from '../../travel/orders/orderRecords';
import { orderSeasonTicketAgain } from '../../travel/period-products/orderSeasonTicketAgain';
import { DistributionSource } from '../../travel/sale-systems/DistributionSource';
import type { RenewedTrip } from '../../travel/trips/renewal/orderRenewal';
import { OrderPage } from '../repeat-purchase/OrderPage';
import { useShownOrder } from '../repeat-purchase/useShownOrder';
import { OrderSummaryWithDateSelection } from './OrderSummaryWithDateSelection';
import { logToPayment } from './renewalTracking';
import { renewTicketTexts as text } from './renewTicketTexts';

export interface RenewSeasonTicketParams {
  /** The new order. */
  order: BookingDetails;
  /** The old ticket. */
  renewed?: RenewedTrip;
  /** The order ID of the old ticket. */
  orderIdFromSaleSystem: string;
  saleSystem?: DistributionSource;
  validToDateOfPreviousSeasonTicket: string;
  isRenewalViaPush: boolean;
}

/** Renews a season ticket. The new one starts when the old one ends, or at another time. */
export function RenewSeasonTicketScreen() {
  const params = useRouteParams<RenewSeasonTicketParams>();
  return (
    <Box flex={1} backgroundColor="white">
      <NavigationTopBar title={text('confirm_purchase')} hideCloseButton />
      {params.order ? <Renewal {...(params as RenewSeasonTicketParams)} /> : null}
    </Box>
  );
}

const getSaleSystem = ({ origin }: BookingDetails) =>
  origin === OriginBookingDetails.TURNIT ? DistributionSource.TURNIT : DistributionSource.ENTUR;

function Renewal({
  order: first,
  renewed,
  orderIdFromSaleSystem,
  saleSystem = getSaleSystem(first),
  validToDateOfPreviousSeasonTicket: validTo,
}: RenewSeasonTicketParams) {
  const { order = first, isLoading, replaceOrder } = useShownOrder(first);
  const orderAgain = (start: Moment) => orderSeasonTicketAgain(orderIdFromSaleSystem, start, saleSystem);
  return (
    <OrderPage
      order={order}
      isLoading={isLoading}
      createOrder={orderAgain}
      renewed={renewed}
      onToPayment={() => logToPayment(validTo)}
      renderSummary={(product) => (
        <OrderSummaryWithDateSelection
          product={product}
          validToDateOfPreviousSeasonTicket={validTo}
          onChangeCurrentTime={(start) => replaceOrder(() => orderAgain(start))}
        />
      )}
    />
  );
}
