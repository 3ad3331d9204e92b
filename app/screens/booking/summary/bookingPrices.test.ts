import { Currency } from '../../../core/formatting/Currency';
import { setLanguage } from '../../../core/texts/currentLanguage';
import { Language } from '../../../core/texts/Language';
import { getPriceString, getPriceStringFromMultipleItineraries, getSignedPriceString } from './bookingPrices';

const { EUR, NOK, SEK } = Currency;

afterEach(() => setLanguage(Language.Norwegian));

test.each([
  [1250, NOK, '12,50 kr', 'NOK 12.50'],
  [1200, NOK, '12 kr', 'NOK 12'],
  [-1250, NOK, '-12,5 kr', 'NOK -12.5'],
  [1234550, SEK, '12\u00a0345,50 SEK', 'SEK 12,345.50'],
  [123455000, NOK, '1\u00a0234\u00a0550 kr', 'NOK 1,234,550'],
  [1250, EUR, '12,50 EUR', 'EUR 12.50'],
])('%d in %s is %s or %s', (value, currency, norwegian, english) => {
  expect(getPriceString({ value, currency }, true)).toBe(norwegian);
  setLanguage(Language.English);
  expect(getPriceString({ value, currency }, true)).toBe(english);
});

test('what a choice adds has a sign', () => {
  const texts = [0, 5000, -1250].map((value) => getSignedPriceString({ value, currency: NOK }));
  expect(texts).toEqual(['+ 0 kr', '+ 50 kr', '-12,5 kr']);
});

test('a sum is in the currency of its first price', () => {
  const prices = [
    { value: 10000, currency: SEK },
    { value: 5050, currency: NOK },
  ];
  expect(getPriceStringFromMultipleItineraries(prices, true)).toBe('150,50 SEK');
  expect(getPriceStringFromMultipleItineraries([], true)).toBe('0 kr');
});
