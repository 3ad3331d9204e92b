import { useState } from 'react';
import { type BegunPurchase, isSamePurchase } from './lastPurchase';
import { isForSameTicket, type Purchase } from './Purchase';

export const getOrderPrice = ({ order }: BegunPurchase): number => order.order.totalPrice.value;

/** The price of an order can differ from the price in the search. */
export function useOrderPrice() {
  const [repriced, setRepriced] = useState<BegunPurchase>();
  /** The current price in øre. */
  const getPrice = (shown: Purchase): number =>
    repriced && isSamePurchase(repriced, shown) ? getOrderPrice(repriced) : shown.price;
  return {
    getPrice,
    /** Also true if the search already has the new price, since the traveller must be told. */
    hasPriceChanged: (shown: Purchase): boolean =>
      repriced !== undefined && isForSameTicket(repriced, shown) && getPrice(shown) === getOrderPrice(repriced),
    showNewPrice: setRepriced,
  };
}
