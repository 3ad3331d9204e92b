import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';

const before = (word: string) => (value: string | number) => `${word} ${value}`;
const after = (word: string) => (value: string | number) => `${value} ${word}`;

export const bookingSummaryTexts = createTextWithBundle({
  currency_nok: { no: after('kr'), sv: after('kr'), en: before('NOK') },
  currency_sek: { no: after('SEK'), sv: after('SEK'), en: before('SEK') },
  currency_eur: { no: after('EUR'), sv: after('EUR'), en: before('EUR') },
  number_of_travellers: { no: after('reisende'), sv: after('resenär'), en: after('passengers') },
  number_of_addons: { no: after('tillegg'), sv: after('tillägg'), en: after('add-ons') },
  mode_walk: { no: 'Gå i', sv: 'Gå i', en: 'Walk' },
  mode_bike: { no: 'Sykle i', sv: 'Cykel i', en: 'Bike for' },
  mode_transfer: { no: 'Vent i', sv: 'Vänta i ', en: 'Wait' },
  transfers: { no: 'bytter', sv: 'byten', en: 'transfers' },
  transfer: { no: 'bytte', sv: 'byte', en: 'transfer' },
  bus: { no: 'Buss', sv: 'Buss', en: 'Bus' },
  train: { no: 'Tog', sv: 'Tåg', en: 'Train' },
  tram: { no: 'Trikk', sv: 'Spårvagn', en: 'Tram' },
  metro: { no: 'T-bane', sv: 'Tunnelbana', en: 'Metro' },
  replacement_bus: { no: 'Buss for tog', sv: 'buss för tåg', en: 'Replacement bus' },
  walk: { no: 'Gå', sv: 'Gå', en: 'Walk' },
});
