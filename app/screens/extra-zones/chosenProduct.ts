import type { ExtraZonesProducts, OfferedProduct } from '../../travel/period-products/zoneTicketProducts';

export type ExistingTicket = ExtraZonesProducts['existingTickets'][number];

/** The product that extends the ticket. Undefined if the journey doesn't touch it. */
export const getLinkedProduct = (
  { products }: ExtraZonesProducts,
  { linkedProducts }: ExistingTicket,
): OfferedProduct | undefined => products.find(({ id }) => linkedProducts.includes(id));

/** Products get new IDs with each search, so leave them out. */
export const getTicketKey = ({ linkedProducts, ...ticket }: ExistingTicket): string => JSON.stringify(ticket);

/** The product for the season ticket that was chosen, or for the only one there is. */
export function getChosenProduct(
  offer: ExtraZonesProducts | undefined,
  chosenTicket: string | undefined,
): OfferedProduct | undefined {
  const { existingTickets = [] } = offer ?? {};
  const extensible = existingTickets.filter((ticket) => offer && getLinkedProduct(offer, ticket));
  const ticket =
    extensible.find((one) => getTicketKey(one) === chosenTicket) ??
    (extensible.length === 1 ? extensible[0] : undefined);
  return offer && ticket && getLinkedProduct(offer, ticket);
}
