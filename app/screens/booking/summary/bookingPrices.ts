import { Currency, type CurrencyAmountWithoutTax } from '../../../core/formatting/Currency';
import { hasDecimal, toFormattedAmountString as toSpacedAmountString } from '../../../core/formatting/money';
import type { BookingDetails } from '../../../travel/orders/orderRecords';
import { bookingSummaryTexts } from './bookingSummaryTexts';

const currencyTexts = { NOK: 'currency_nok', SEK: 'currency_sek', EUR: 'currency_eur' } as const;

/** Unlike elsewhere no line can break inside the number. */
export const toFormattedAmountString = (amount: string): string =>
  toSpacedAmountString(amount).replaceAll(' ', '\u00a0');

function format(value: number, currency: Currency, withCurrency: boolean): string {
  const amount = toFormattedAmountString(hasDecimal(value) ? (value / 100).toFixed(2) : String(value / 100));
  return withCurrency ? bookingSummaryTexts(currencyTexts[currency])(amount) : amount;
}

/** A price while buying: unlike elsewhere in the app, an amount in euro has a text too. */
export const getPriceString = ({ value, currency }: CurrencyAmountWithoutTax, withCurrency = false): string =>
  format(value, currency, withCurrency);

/** The sum, in the currency of the first. */
export function getPriceStringFromMultipleItineraries(prices: CurrencyAmountWithoutTax[], withCurrency = false) {
  const sum = prices.reduce((total, { value }) => total + value, 0);
  return format(sum, prices[0]?.currency ?? Currency.NOK, withCurrency);
}

/** What a choice adds to the price. */
export const getSignedPriceString = (price: CurrencyAmountWithoutTax): string =>
  `${price.value >= 0 ? '+ ' : ''}${getPriceString(price, true)}`;

export const getTotalOrderPriceString = ({ order }: Pick<BookingDetails, 'order'>): string =>
  getPriceString(order.totalPrice, true);
