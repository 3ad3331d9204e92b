import type { BookingDetails } from '../orders/orderRecords';
import { getOrder } from './periodOrders';
import { createZoneTicketOrder } from './zoneTicketApi';

/** Orders a zone ticket from an offer. The order lacks the added zones, which are needed to buy the ticket again. */
export async function orderZoneTicket(productId: string, selectedViaZoneIds: string[]): Promise<BookingDetails> {
  const order = await getOrder((await createZoneTicketOrder(productId)).id);
  return { ...order, periodTickets: order.periodTickets.map((product) => ({ ...product, selectedViaZoneIds })) };
}
