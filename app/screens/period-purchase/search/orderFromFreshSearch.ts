import { isGone } from '../../../core/http/TavoError';
import type { AvailableSeasonTicket, SupplementProduct } from '../../../travel/period-products/seasonTicketProducts';
import { findSeasonTicket } from '../order/productKeys';
import type { ProductSearch } from './createProductSearch';

interface ChosenSeasonTicket {
  search: ProductSearch<{ products: AvailableSeasonTicket[] }>;
  selectedProduct: AvailableSeasonTicket;
  selectedSupplementProducts?: SupplementProduct[] | undefined;
}

/** Orders a season ticket with current data: product, price and start are those at the time of this call. */
export async function orderFromFreshSearch<Order>(
  { search, selectedProduct, selectedSupplementProducts = [] }: ChosenSeasonTicket,
  create: (product: AvailableSeasonTicket) => Promise<Order>,
): Promise<Order> {
  const wanted = selectedSupplementProducts.map(({ description }) => description);
  /** Finds the same ticket and its chosen supplements in the new answer, where all of them have new IDs. */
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
