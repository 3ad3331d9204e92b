import { createTextWithBundle } from '../texts/createTextWithBundle';

/** Non-breaking space: an amount split over two lines reads as two numbers. */
export const BLANK = '\u00a0';

export const nameAfter = (name: string) => (n: string) => `${n}${BLANK}${name}`;
export const nameBefore = (name: string) => (n: string) => `${name}${BLANK}${n}`;

/** For amounts that stand alone: "kr" in every language. */
export const inKroner = nameAfter('kr');

export const moneyTexts = createTextWithBundle({
  currency_nok: { no: inKroner, sv: inKroner, en: nameBefore('NOK') },
  currency_sek: { no: nameAfter('SEK'), sv: nameAfter('SEK'), en: nameBefore('SEK') },
  currency_eur: { no: nameAfter('EUR'), sv: nameAfter('EUR'), en: nameBefore('EUR') },
});
