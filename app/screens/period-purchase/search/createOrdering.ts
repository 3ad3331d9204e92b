import { isGone } from '../../../core/http/TavoError';
import type { AvailableSeasonTicket, SupplementProduct } from '../../../travel/period-products/seasonTicketProducts';
import { findSeasonTicket } from '../order/nameTicket';

interface ChosenSeasonTicket {
  selectedProduct: AvailableSeasonTicket;
  selectedSupplementProducts?: SupplementProduct[] | undefined;
}

/** The same ticket, with the chosen supplements alone, or nothing. They, too, get new ids with each search. */
function findAgain(
  products: AvailableSeasonTicket[],
  { selectedProduct, selectedSupplementProducts: supplements = [] }: ChosenSeasonTicket,
): AvailableSeasonTicket | undefined {
  const same = findSeasonTicket(products, selectedProduct);
  const wanted = supplements.map(({ description }) => description);
  const supplementProducts = same?.supplementProducts.filter(({ description }) => wanted.includes(description)) ?? [];
  return same && supplementProducts.length === supplements.length ? { ...same, supplementProducts } : undefined;
}

interface Answer {
  products: AvailableSeasonTicket[];
}

/** Gives what makes an order of a ticket as it is sold at that moment to whoever is signed in by then. */
export function createOrdering(
  search: { getFreshAnswer: () => Promise<Answer>; getNewAnswer: () => Promise<Answer> },
  noProductsText: string,
) {
  return async <Order>(
    ticket: ChosenSeasonTicket,
    create: (product: AvailableSeasonTicket) => Promise<Order>,
  ): Promise<Order> => {
    const orderFrom = ({ products }: Answer) => {
      const product = findAgain(products, ticket);
      if (!product) throw { json: { message: noProductsText } };
      return create(product);
    };
    try {
      return await orderFrom(await search.getFreshAnswer());
    } catch (error) {
      if (!isGone(error)) throw error;
      return orderFrom(await search.getNewAnswer());
    }
  };
}
