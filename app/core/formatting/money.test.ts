import { setLanguage } from '../texts/currentLanguage';
import { type Language, Language as Languages } from '../texts/Language';
import { type Currency, CurrencyDecoder } from './Currency';
import {
  getAmountFromKronerWithCurrency,
  getAmountFromOereWithCurrency,
  getPriceString,
  hasDecimal,
  toAmount,
} from './money';

const inLanguages = (getText: () => unknown) =>
  [Languages.Norwegian, Languages.Swedish, Languages.English].map((language: Language) => {
    setLanguage(language);
    return getText();
  });

/** An underscore stands for a non-breaking space. */
const withoutLineBreaks = (text: string) => text.replaceAll('_', '\u00a0');

test.each<[number, Currency, boolean, boolean, string, string]>([
  [12345, 'NOK', true, false, '123,45_kr', 'NOK_123.45'],
  [100000, 'NOK', true, false, '1_000_kr', 'NOK_1,000'],
  [100000, 'SEK', true, false, '1_000_SEK', 'SEK_1,000'],
  [100000, 'NOK', true, true, '1_000,–', '1,000'],
  [12345, 'NOK', true, true, '123,45', '123.45'],
  [1250, 'EUR', true, false, '12,50_EUR', 'EUR_12.50'],
  [1200, 'EUR', false, true, '12_EUR', 'EUR_12'],
  [0, 'NOK', true, false, '0_kr', 'NOK_0'],
  [0, 'NOK', false, true, '0,–', '0'],
  [100050, 'NOK', false, false, '1_000,50', '1,000.50'],
  [100000000, 'NOK', false, false, '1_000_000', '1,000,000'],
  [225700.0000000005, 'NOK', true, false, '2_257_kr', 'NOK_2,257'],
  [225699.9999999995, 'NOK', true, false, '2_257_kr', 'NOK_2,257'],
  [-150, 'NOK', true, false, '-1,50_kr', 'NOK_-1.50'],
  [-113910, 'NOK', true, false, '-1_139,10_kr', 'NOK_-1,139.10'],
])('the price of %i in %s (currency %s, dash %s) is %s', (value, currency, withCurrency, dash, norwegian, english) =>
  expect(inLanguages(() => getPriceString({ value, currency }, withCurrency, dash))).toEqual(
    [norwegian, norwegian, english].map(withoutLineBreaks),
  ),
);

test.each<[number | undefined, Currency | undefined, string, string]>([
  [100000, 'SEK', '1_000_kr', 'SEK_1,000'],
  [12345, undefined, '123,45_kr', 'NOK_123.45'],
  [1250, 'EUR', '12,50_EUR', 'EUR_12.50'],
  [12.5, undefined, '', ''],
  [undefined, undefined, '0_kr', 'NOK_0'],
])('the amount of %s in %s is %s', (value, currency, norwegian, english) =>
  expect(inLanguages(() => getAmountFromOereWithCurrency(value, currency))).toEqual(
    [norwegian, norwegian, english].map(withoutLineBreaks),
  ),
);

test('handles amounts in kroner, remainders and currency codes', () => {
  expect(inLanguages(() => getAmountFromKronerWithCurrency(1000))).toEqual(
    ['1_000_kr', '1_000_kr', 'NOK_1,000'].map(withoutLineBreaks),
  );
  expect([150, 200, -150].map(hasDecimal)).toEqual([true, false, false]);
  expect([undefined, 150, 200].map(toAmount)).toEqual([undefined, [1.5, false], [2, true]]);
  expect(['NOK', 'nok', 'USD'].map((code) => CurrencyDecoder.decode(code).isOk)).toEqual([true, false, false]);
});
