import { Currency } from '../../../core/formatting/Currency';
import { getSignedPriceString } from '../../../travel/offers/getSignedPriceString';
import { getPriceStringFromMultipleItineraries } from './bookingPrices';

const { NOK, SEK } = Currency;

test('shows the price of a choice with a plus or minus sign', () => {
  const texts = [0, 5000, -1250].map((value) => getSignedPriceString({ value, currency: NOK }));
  expect(texts).toEqual(['+ 0\u00a0kr', '+ 50\u00a0kr', '-12,50\u00a0kr']);
});

test('a sum is in the currency of its first price', () => {
  const prices = [
    { value: 10000, currency: SEK },
    { value: 5050, currency: NOK },
  ];
  expect(getPriceStringFromMultipleItineraries(prices, true)).toBe('150,50\u00a0SEK');
  expect(getPriceStringFromMultipleItineraries([], true)).toBe('0\u00a0kr');
});
