import { isUsingEnglishLanguage } from '../texts/currentLanguage';
import { Currency, type CurrencyAmountWithoutTax } from './Currency';
import { currencyAfter, currencyBefore, moneyTexts, NO_BREAK_SPACE } from './moneyTexts';

const CURRENCY_TEXTS = { NOK: 'currency_nok', SEK: 'currency_sek', EUR: 'currency_eur' } as const;

/** Formats a number such as "1000.50" with the language's separators. */
export function toFormattedAmountString(number: string): string {
  const isEnglish = isUsingEnglishLanguage();
  const marked = isEnglish ? number : number.replace('.', ',');
  return marked.replace(/\B(?=(\d{3})+(?!\d))/g, isEnglish ? ',' : NO_BREAK_SPACE);
}

/** Whether an amount in øre isn't whole kroner. Always false for negative amounts. */
export const hasDecimal = (value: number) => value % 100 >= 0.01;

/** Converts øre to kroner. */
export const toAmount = (value?: number): [kroner: number, isWhole: boolean] | undefined =>
  value === undefined ? undefined : [value / 100, value % 100 === 0];

/** The price of an offer or order. Whole amounts shown with a dash have no currency: it is the country's own. */
export function getPriceString(
  { value: exact, currency }: CurrencyAmountWithoutTax,
  withCurrency = false,
  wholeWithDash = false,
): string {
  const value = Math.round(exact); // rounded: a share of a price, or a sum of shares, can be slightly off
  const isWhole = !hasDecimal(Math.abs(value));
  const number = toFormattedAmountString(isWhole ? String(value / 100) : (value / 100).toFixed(2));
  if (wholeWithDash && currency !== Currency.EUR) return isWhole && !isUsingEnglishLanguage() ? `${number},–` : number;
  return withCurrency || wholeWithDash ? moneyTexts(CURRENCY_TEXTS[currency])(number) : number;
}

/** "kr" for Norwegian and Swedish kroner; the currency code for euro, and for every currency in English. */
export const getCurrencyString = (currency: Currency = Currency.NOK) =>
  isUsingEnglishLanguage() || currency === Currency.EUR ? currency : 'kr';

/** A ticket's price, or an empty text when the value isn't a whole number of øre. */
export function getAmountFromOereWithCurrency(value = 0, currency?: Currency): string {
  if (!Number.isInteger(value)) return '';
  return withCurrency(value % 100 === 0 ? String(value / 100) : (value / 100).toFixed(2), currency);
}

export const getAmountFromKronerWithCurrency = (value = 0, currency?: Currency) =>
  Number.isInteger(value) ? withCurrency(String(value), currency) : '';

function withCurrency(number: string, currency?: Currency): string {
  const amount = toFormattedAmountString(number);
  return (isUsingEnglishLanguage() ? currencyBefore : currencyAfter)(getCurrencyString(currency))(amount);
}
