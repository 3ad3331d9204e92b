import type { Product } from '../../../travel/orders/orderedProduct';
import type { AvailableSeasonTicket } from '../../../travel/period-products/seasonTicketProducts';
import type { Purchase } from './Purchase';

/** A name that identifies a ticket by its area, duration and travellers, since IDs change with each search. */
export function getProductKey({
  operator,
  zoneData,
  durationDetails,
  priceOptions,
  supplementProducts,
}: Product): string {
  const travellers = priceOptions?.[0]?.details?.map(({ passengerType }) => passengerType).sort();
  const supplements = supplementProducts?.map(({ description }) => description).sort();
  const { fromId, toId, description } = zoneData ?? {};
  const minutes = durationDetails?.durationInMinutes;
  return JSON.stringify([operator, fromId, toId, description, minutes, travellers, supplements]);
}

/** The ticket and price for a `Purchase`. Undefined while the product has no price. */
export function getTicketAndPrice(product: Product | undefined): Pick<Purchase, 'ticket' | 'price'> | undefined {
  const price = product?.priceOptions?.[0]?.amountInOere;
  return product && price !== undefined ? { ticket: getProductKey(product), price } : undefined;
}

/** Like `getProductKey`, for season tickets from a search, which already defines the area. */
export const getSeasonTicketKey = ({
  operator,
  description,
  duration,
  passengerType,
  discountContractId,
}: AvailableSeasonTicket): string =>
  JSON.stringify([operator.id, description, duration, passengerType, discountContractId]);

/** Finds the same ticket in a newer answer, in which it has another ID. */
export const findSeasonTicket = (
  products: AvailableSeasonTicket[],
  ticket: AvailableSeasonTicket,
): AvailableSeasonTicket | undefined =>
  products.find(({ id }) => id === ticket.id) ??
  products.find((one) => getSeasonTicketKey(one) === getSeasonTicketKey(ticket));
