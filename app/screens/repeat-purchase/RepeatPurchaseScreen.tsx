import type { Moment } from 'moment-timezone';
import { createAnalyticsEvents } from '../../core/analytics/createAnalyticsEvents';
import { useRouteParams } from '../../core/navigation/useRouteParams';
import type { BookingDetails } from '../../travel/orders/orderRecords';
import { orderSeasonTicketAgain } from '../../travel/period-products/orderSeasonTicketAgain';
import { getExpressPurchaseZoneTicketFromBookingDetails } from '../../travel/recent-purchases/expressPurchaseZoneTickets';
import { orderZoneTicketAgain } from '../../travel/recent-purchases/orderZoneTicketAgain';
import type { Trip } from '../../travel/trips/trip';
import { useRenewableTrips } from '../../travel/trips/trips-state/renewableTrips';
import { OrderPage } from './OrderPage';
import { OrderSummarySeasonTicket } from './OrderSummarySeasonTicket';
import { OrderSummaryZoneTicket } from './OrderSummaryZoneTicket';
import { type RepeatPurchaseParams, RepeatPurchaseType } from './RepeatPurchaseParams';
import { useShownOrder } from './useShownOrder';

const events = createAnalyticsEvents('TO_PAYMENT_BUTTON');

/** Buys a zone or season ticket again: the order is there already, and one press leads to its payment. */
export function RepeatPurchaseScreen() {
  const params = useRouteParams<RepeatPurchaseParams>();
  return params.bookingDetails ? <RepeatPurchase {...(params as RepeatPurchaseParams)} /> : null;
}

async function orderSameZoneTicket(bookingDetails: BookingDetails): Promise<BookingDetails> {
  const ticket = getExpressPurchaseZoneTicketFromBookingDetails(bookingDetails);
  if (!ticket) throw new Error('The order doesn’t tell what it buys');
  return orderZoneTicketAgain(ticket);
}

/** The old season ticket, if the backend still lists it. The list may load only after this screen has opened. */
function useEndedTrip(orderId: string): Trip | undefined {
  const renewable = useRenewableTrips();
  const ended = renewable.state === 'hasValue' ? renewable.contents.trips : [];
  return ended.find(({ externalReferences = [] }) => externalReferences.some(({ id }) => id === orderId));
}

function RepeatPurchase({ bookingDetails, type, enturOrderId = '', saleSystem, openedFrom }: RepeatPurchaseParams) {
  const { order = bookingDetails, isLoading, replaceOrder } = useShownOrder(bookingDetails);
  const isZoneTicket = type === RepeatPurchaseType.ZONE_TICKET;
  const orderAgain = (start: Moment) => orderSeasonTicketAgain(enturOrderId, start, saleSystem);
  return (
    <OrderPage
      order={order}
      isLoading={isLoading}
      createOrder={isZoneTicket ? () => orderSameZoneTicket(order) : orderAgain}
      renewed={useEndedTrip(enturOrderId)}
      onToPayment={() => events.TO_PAYMENT_BUTTON({ openedFrom })}
      renderSummary={(product) =>
        isZoneTicket ? (
          <OrderSummaryZoneTicket product={product} />
        ) : (
          <OrderSummarySeasonTicket
            product={product}
            onChangeStartTime={(start) => replaceOrder(() => orderAgain(start))}
          />
        )
      }
    />
  );
}
