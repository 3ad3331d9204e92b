import { isGone } from '../../../core/http/TavoError';
import type { AvailableSeasonTicket, SupplementProduct } from '../../../travel/period-products/seasonTicketProducts';
import { findSeasonTicket } from '../order/nameTicket';
import type { ProductSearch } from './createProductSearch';

interface ChosenSeasonTicket {
  search: ProductSearch<{ products: AvailableSeasonTicket[] }>;
  selectedProduct: AvailableSeasonTicket;
  selectedSupplementProducts?: SupplementProduct[] | undefined;
}

/** Makes an order of a ticket as it is sold, when this is called, to whoever is signed in then. */
export async function orderAsSold<Order>(
  { search, selectedProduct, selectedSupplementProducts = [] }: ChosenSeasonTicket,
  create: (product: AvailableSeasonTicket) => Promise<Order>,
): Promise<Order> {
  const wanted = selectedSupplementProducts.map(({ description }) => description);
  /** The same ticket, with the chosen supplements alone. They, too, get new ids with each search. */
  const order = ({ products }: { products: AvailableSeasonTicket[] }) => {
    const same = findSeasonTicket(products, selectedProduct);
    const supplementProducts = same?.supplementProducts.filter(({ description }) => wanted.includes(description));
    if (!same || supplementProducts?.length !== wanted.length) throw { json: { message: search.noProductsText } };
    return create({ ...same, supplementProducts });
  };
  try {
    return await order(await search.getFreshAnswer());
  } catch (error) {
    if (!isGone(error)) throw error;
    return order(await search.getNewAnswer());
  }
}
