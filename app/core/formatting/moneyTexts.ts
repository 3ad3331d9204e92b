import { createTextWithBundle } from '../texts/createTextWithBundle';

/** Non-breaking space: an amount split over two lines reads as two numbers. */
export const NO_BREAK_SPACE = '\u00a0';

export const currencyAfter = (name: string) => (n: string) => `${n}${NO_BREAK_SPACE}${name}`;
export const currencyBefore = (name: string) => (n: string) => `${name}${NO_BREAK_SPACE}${n}`;

/** For amounts that stand alone: "kr" in every language. */
export const inKroner = currencyAfter('kr');

export const moneyTexts = createTextWithBundle({
  currency_nok: { no: inKroner, sv: inKroner, en: currencyBefore('NOK') },
  currency_sek: { no: currencyAfter('SEK'), sv: currencyAfter('SEK'), en: currencyBefore('SEK') },
  currency_eur: { no: currencyAfter('EUR'), sv: currencyAfter('EUR'), en: currencyBefore('EUR') },
});
