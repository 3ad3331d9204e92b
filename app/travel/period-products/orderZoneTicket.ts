import type { BookingDetails } from '../orders/orderRecords';
import { getOrder } from './periodOrders';
import { createZoneTicketOrder } from './zoneTicketApi';

/** A new order of an offered ticket. It doesn't tell which zones were added on the way; whoever buys it again must know. */
export async function orderZoneTicket(productId: string, selectedViaZoneIds: string[]): Promise<BookingDetails> {
  const order = await getOrder((await createZoneTicketOrder(productId)).id);
  return { ...order, periodTickets: order.periodTickets.map((product) => ({ ...product, selectedViaZoneIds })) };
}
