import type { CurrencyAmountWithoutTax } from '../../core/formatting/Currency';
import { getPriceString } from '../../core/formatting/money';

/** What a choice adds to the price. */
export const getSignedPriceString = (price: CurrencyAmountWithoutTax): string =>
  `${price.value >= 0 ? '+ ' : ''}${getPriceString(price, true)}`;
