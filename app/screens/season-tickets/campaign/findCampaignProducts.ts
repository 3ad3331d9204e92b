import type { Moment } from 'moment-timezone';
import { SeasonTicketOperatorInBooking } from '../../../travel/operators/SeasonTicketOperator';
import type { BookingDetails } from '../../../travel/orders/orderRecords';
import { getOrder } from '../../../travel/period-products/periodOrders';
import { createSeasonTicketOrder, fetchSeasonTicketProducts } from '../../../travel/period-products/seasonTicketApi';
import {
  type AvailableSeasonTicket,
  mapToAvailableSeasonTicket,
  ValidForTimeUnit,
} from '../../../travel/period-products/seasonTicketProducts';

const ZONE = { id: 'RUT:TariffZone:1' };
const DAYS = 30;

/** Vovav's tickets for its first zone at the current prices. */
export async function findCampaignProducts(start: Moment): Promise<AvailableSeasonTicket[]> {
  const operator = { id: SeasonTicketOperatorInBooking.VOVAV, name: '', description: '' };
  const { products } = await fetchSeasonTicketProducts(ZONE, ZONE, start, operator);
  return products.map(mapToAvailableSeasonTicket);
}

/** Orders the 30-day ticket. Resolves with undefined if there is none for this type of passenger. */
export async function orderCampaignProduct(
  products: AvailableSeasonTicket[],
  passengerType: string,
  start: Moment,
): Promise<BookingDetails | undefined> {
  const product = products.find(
    ({ passengerType: type, duration }) =>
      type === passengerType && duration.validForTimeUnit === ValidForTimeUnit.DAYS && duration.validFor === DAYS,
  );
  return product && getOrder((await createSeasonTicketOrder(product.id, start)).id);
}
