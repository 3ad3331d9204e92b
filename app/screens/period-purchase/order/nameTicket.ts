import type { Product } from '../../../travel/orders/orderedProduct';
import type { AvailableSeasonTicket } from '../../../travel/period-products/seasonTicketProducts';
import type { Purchase } from './Purchase';

/** Names an offered or ordered ticket by where it is valid, for how long and for whom. Its id and price say none of that. */
export function nameTicket({ operator, zoneData, durationDetails, priceOptions, supplementProducts }: Product): string {
  const travellers = priceOptions?.[0]?.details?.map(({ passengerType }) => passengerType).sort();
  const supplements = supplementProducts?.map(({ description }) => description).sort();
  const { fromId, toId, description } = zoneData ?? {};
  const minutes = durationDetails?.durationInMinutes;
  return JSON.stringify([operator, fromId, toId, description, minutes, travellers, supplements]);
}

/** What a purchase says of an offered ticket; nothing while that has no price. */
export function getTicketAndPrice(product: Product | undefined): Pick<Purchase, 'ticket' | 'price'> | undefined {
  const price = product?.priceOptions?.[0]?.amountInOere;
  return product && price !== undefined ? { ticket: nameTicket(product), price } : undefined;
}

/** The same name for one that a search for season tickets has found; the search knows where. */
export const nameSeasonTicket = ({
  operator,
  description,
  duration,
  passengerType,
  discountContractId,
}: AvailableSeasonTicket): string =>
  JSON.stringify([operator.id, description, duration, passengerType, discountContractId]);

/** The same ticket in another answer: each search gives new ids. */
export const findSeasonTicket = (
  products: AvailableSeasonTicket[],
  ticket: AvailableSeasonTicket,
): AvailableSeasonTicket | undefined =>
  products.find(({ id }) => id === ticket.id) ??
  products.find((one) => nameSeasonTicket(one) === nameSeasonTicket(ticket));
