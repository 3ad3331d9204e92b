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

test.each<[number, Currency, boolean, boolean, string | null, string | null]>([
  [12345, 'NOK', true, false, '123,45 kr', 'NOK 123.45'],
  [100000, 'NOK', true, false, '1 000 kr', 'NOK 1,000'],
  [100000, 'SEK', true, false, '1 000 SEK', 'SEK 1,000'],
  [100000, 'NOK', true, true, '1 000,–', '1,000'],
  [12345, 'NOK', true, true, '123,45', '123.45'],
  [12345, 'EUR', true, false, null, null],
  [0, 'NOK', true, false, '0 kr', 'NOK 0'],
  [0, 'NOK', false, true, '0,–', '0'],
  [100050, 'NOK', false, false, '1 000,50', '1,000.50'],
  [100000000, 'NOK', false, false, '1 000 000', '1,000,000'],
  [-150, 'NOK', true, false, '-1,50 kr', 'NOK -1.50'],
])('the price of %i in %s (currency %s, dash %s) is %s', (value, currency, withCurrency, dash, norwegian, english) =>
  expect(inLanguages(() => getPriceString({ value, currency }, withCurrency, dash))).toEqual([
    ...[norwegian, norwegian, english],
  ]),
);

test.each<[number | undefined, Currency | undefined, string, string]>([
  [100000, 'SEK', '1 000 kr', 'SEK 1,000'],
  [12345, undefined, '123,45 kr', 'NOK 123.45'],
  [1250, 'EUR', '12,50 EUR', 'EUR 12.50'],
  [12.5, undefined, '', ''],
  [undefined, undefined, '0 kr', 'NOK 0'],
])('the amount of %s in %s is %s', (value, currency, norwegian, english) =>
  expect(inLanguages(() => getAmountFromOereWithCurrency(value, currency))).toEqual([norwegian, norwegian, english]),
);

test('kroner, remainders and currencies', () => {
  expect(inLanguages(() => getAmountFromKronerWithCurrency(1000))).toEqual(['1 000 kr', '1 000 kr', 'NOK 1,000']);
  expect([150, 200, -150].map(hasDecimal)).toEqual([true, false, false]);
  expect([undefined, 150, 200].map(toAmount)).toEqual([undefined, [1.5, false], [2, true]]);
  expect(['NOK', 'nok', 'USD'].map((code) => CurrencyDecoder.decode(code).isOk)).toEqual([true, false, false]);
});
