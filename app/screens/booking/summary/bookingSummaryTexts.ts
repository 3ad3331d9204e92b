import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';

const after = (word: string) => (value: string | number) => `${value} ${word}`;

export const bookingSummaryTexts = createTextWithBundle({
  number_of_travellers: { no: after('reisende'), sv: after('resenär'), en: after('passengers') },
  number_of_addons: { no: after('tillegg'), sv: after('tillägg'), en: after('add-ons') },
  mode_walk: { no: 'Gå i', sv: 'Gå i', en: 'Walk' },
  mode_bike: { no: 'Sykle i', sv: 'Cykel i', en: 'Bike for' },
  mode_transfer: { no: 'Vent i', sv: 'Vänta i ', en: 'Wait' },
  transfers: { no: 'bytter', sv: 'byten', en: 'transfers' },
  transfer: { no: 'bytte', sv: 'byte', en: 'transfer' },
  show_details: { no: 'Vis detaljer', sv: 'Visa detaljer', en: 'Show details' },
  hide_details: { no: 'Skjul detaljer', sv: 'Dölj detaljer', en: 'Hide details' },
});
