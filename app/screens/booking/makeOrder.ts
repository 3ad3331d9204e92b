import { Currency } from '../../core/formatting/Currency';
import { deleteUnpaidOrder } from '../../travel/orders/keptOrders';
import { createBooking, getBookingDetails } from '../../travel/orders/orderApi';
import type { BookingDetails } from '../../travel/orders/orderRecords';

/** Orders tickets. The order is deleted at once if it is no longer wanted when it arrives, or can't be read. */
export async function makeOrder(
  ticketIds: string[],
  isSweden: boolean,
  isWanted: () => boolean,
): Promise<BookingDetails | undefined> {
  const { id } = await createBooking(ticketIds, isSweden ? Currency.SEK : Currency.NOK);
  let order: BookingDetails | undefined;
  try {
    if (isWanted()) order = await getBookingDetails(id);
  } finally {
    if (!order || !isWanted()) deleteUnpaidOrder(id);
  }
  return isWanted() ? order : undefined;
}
