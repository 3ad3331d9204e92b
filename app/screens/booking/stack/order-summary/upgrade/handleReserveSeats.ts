/*
 * Books the train seats of an order anew in one request, so that they can follow the traveller to
 * a changed ticket.
 */
import { isTrainSeat } from '../../../../../travel/orders/journeyRecords';
import type { BookingDetails } from '../../../../../travel/orders/orderRecords';
import { getLegsOnOrder } from '../../../../../travel/orders/segments';
import { reserveSeat_v2 } from '../../../../../travel/seat-reservations/seatReservationApi';

/** Reserves the order's train seats again after it has changed. */
export async function handleReserveSeats(
  order: Pick<BookingDetails, 'id' | 'journeys'>,
  accommodationType: string | undefined,
  fromNsrCode: string,
  toNsrCode: string,
): Promise<void> {
  // The seats are read from the order passed in, so it must still list them; useUpgrade passes the
  // order from before the change. Without train seats an empty list is sent.
  const seats = getLegsOnOrder(order)
    .flatMap((leg) => leg.seats)
    .filter(isTrainSeat)
    .map(({ carNumber = '', seatNumber = '' }) => ({
      car: carNumber,
      seatNumber,
      carType: '',
      compartmentNumber: 0,
    }));
  await reserveSeat_v2({ orderId: order.id, type: accommodationType ?? 'UNKNOWN', seats, fromNsrCode, toNsrCode });
}
