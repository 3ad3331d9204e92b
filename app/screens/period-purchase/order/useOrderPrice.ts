import { useState } from 'react';
import { type BegunPurchase, isSamePurchase } from './lastPurchase';
import { isForSameTicket, type Purchase } from './Purchase';

export const getOrderPrice = ({ order }: BegunPurchase): number => order.order.totalPrice.value;

/** An order may cost something else than the search has said. */
export function useOrderPrice() {
  const [repriced, setRepriced] = useState<BegunPurchase>();
  /** What it costs now, in øre. */
  const getPrice = (shown: Purchase): number =>
    repriced && isSamePurchase(repriced, shown) ? getOrderPrice(repriced) : shown.price;
  return {
    getPrice,
    /** The search may have found out meanwhile, too: the traveller is told all the same. */
    hasPriceChanged: (shown: Purchase): boolean =>
      repriced !== undefined && isForSameTicket(repriced, shown) && getPrice(shown) === getOrderPrice(repriced),
    showNewPrice: setRepriced,
  };
}
