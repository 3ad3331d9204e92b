import type { CurrencyAmountWithoutTax } from '../../core/formatting/Currency';
import { getPriceString } from '../../core/formatting/money';

/** The extra price of a choice, with a leading plus. */
export const getSignedPriceString = (price: CurrencyAmountWithoutTax): string =>
  `${price.value >= 0 ? '+ ' : ''}${getPriceString(price, true)}`;
