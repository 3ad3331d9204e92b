import type { Moment } from 'moment-timezone';
import type { BookingDetails } from '../orders/orderRecords';
import { getOrder } from './periodOrders';
import { renewSeasonTicket } from './seasonTicketApi';

/** A new order of a season ticket that was bought before, by its id in the sales system. */
export const orderSeasonTicketAgain = async (
  orderId: string,
  validFrom: Moment,
  saleSystem: string,
): Promise<BookingDetails> => getOrder((await renewSeasonTicket(orderId, validFrom, saleSystem)).id);
