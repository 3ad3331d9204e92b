import { Currency, type CurrencyAmountWithoutTax } from '../../../core/formatting/Currency';
import { getPriceString } from '../../../core/formatting/money';
import type { ItineraryOffer } from '../../../travel/offers/ItineraryOffer';
import type { BookingDetails } from '../../../travel/orders/orderRecords';

/** The sum, in the currency of the first. */
export function getPriceStringFromMultipleItineraries(prices: CurrencyAmountWithoutTax[], withCurrency = false) {
  const value = prices.reduce((total, price) => total + price.value, 0);
  return getPriceString({ value, currency: prices[0]?.currency ?? Currency.NOK }, withCurrency);
}

export const getTotalOrderPriceString = ({ order }: Pick<BookingDetails, 'order'>): string =>
  getPriceString(order.totalPrice, true);

/** With the zero-width space, screen readers don't treat this as a dash within a text. */
export const NO_PRICE = '–\u200b';

/** The lowest price for all offers together. */
export function getMinimumPriceForOffers(offers: ItineraryOffer[] = []): string {
  const prices = offers.flatMap(({ minimumPrice }) => minimumPrice ?? []);
  const [first] = prices;
  if (!first || prices.length < offers.length) return NO_PRICE;
  return getPriceStringFromMultipleItineraries(prices, true);
}
