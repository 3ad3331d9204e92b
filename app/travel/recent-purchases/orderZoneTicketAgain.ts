import moment from 'moment-timezone';
import type { BookingDetails } from '../orders/orderRecords';
import { getOrder } from '../period-products/periodOrders';
import { createZoneTicketOrder, fetchZoneTicketOffer } from '../period-products/zoneTicketApi';
import type { ExpressPurchaseZoneTicket } from './expressPurchaseZoneTickets';

/** A new order of the same ticket, valid from now on. */
export async function orderZoneTicketAgain({
  localOperatorPlaceData: { from, to },
  operatorId,
  passengers,
}: ExpressPurchaseZoneTicket): Promise<BookingDetails> {
  const { products } = await fetchZoneTicketOffer({
    fromPlace: from,
    toPlace: to,
    operatorId,
    validFrom: moment(),
    passengers: passengers.map((type) => ({ type })),
  });
  const [product] = products;
  if (!product) throw new Error('The ticket is no longer sold');
  return getOrder((await createZoneTicketOrder(product.id)).id);
}
