import { buttonWords } from '../../../core/texts/buttonWords';
import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';
import { journeyWords } from '../../../travel/legs/journeyWords';
import { ticketWords } from '../../../travel/trips/ticketWords';

export const summaryItemTexts = createTextWithBundle({
  to: journeyWords.to_lower_case,
  from: journeyWords.from,
  outward: { no: 'Utreise', sv: 'Utresa', en: 'Outward journey' },
  return: { no: 'Retur', sv: 'Återresa', en: 'Return journey' },
  zone: {
    no: (count: number) => (count === 1 ? 'sone' : 'soner'),
    sv: (count: number) => (count === 1 ? 'zon' : 'zoner'),
    en: (count: number) => (count === 1 ? 'zone' : 'zones'),
  },
  valid_for: ticketWords.valid_for,
  from_time: { no: 'fra kl.', sv: 'från kl.', en: 'from' },
  with: journeyWords.with,
  and: { no: 'og', sv: 'och', en: 'and' },
  accessibility_price_option: ticketWords.ticket,
  change: buttonWords.change,
  no_bicycle_space: {
    no: 'Sykkelplass er ikke med',
    sv: 'Cykelplats ingår inte',
    en: 'Bicycle space is not included',
  },
});
