import { buttonWords } from '../../../core/texts/buttonWords';
import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';

/** What is bought, as its summary names it. */
export const summaryItemTexts = createTextWithBundle({
  to: { no: 'til', sv: 'till', en: 'to' },
  from: { no: 'Fra', sv: 'Från', en: 'From' },
  outward: { no: 'Utreise', sv: 'Utresa', en: 'Outward journey' },
  return: { no: 'Retur', sv: 'Återresa', en: 'Return journey' },
  zone: {
    no: (count: number) => (count === 1 ? 'sone' : 'soner'),
    sv: (count: number) => (count === 1 ? 'zon' : 'zoner'),
    en: (count: number) => (count === 1 ? 'zone' : 'zones'),
  },
  valid_for: { no: 'Gyldig i', sv: 'Giltig i', en: 'Valid for' },
  from_time: { no: 'fra kl.', sv: 'från kl.', en: 'from' },
  with: { no: 'med', sv: 'med', en: 'with' },
  and: { no: 'og', sv: 'och', en: 'and' },
  accessibility_price_option: { no: 'Billett', sv: 'Biljett', en: 'Ticket' },
  change: buttonWords.change,
  no_bicycle_space: {
    no: 'Sykkelplass er ikke med',
    sv: 'Cykelplats ingår inte',
    en: 'Bicycle space is not included',
  },
});
