import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';
import { timeWords } from '../../../core/texts/timeWords';
import { ticketWords } from '../ticketWords';

/** Texts for the validity of older tickets, and a title for those without a route. */
export const olderTicketTexts = createTextWithBundle({
  unknown_journey: { no: 'Ukjent reise', sv: 'Okänd resa', en: 'Unknown journey' },
  active: { no: 'Aktiv', sv: 'Aktiv', en: 'Active' },
  active_in: { no: 'Gyldig fra kl.', sv: 'Giltig från kl.', en: 'Valid from' },
  valid: ticketWords.valid,
  expired_text: ticketWords.expired_at,
  expires_text: {
    no: (amount: number, unit: string) => `Utløper om ${amount} ${unit}`,
    sv: (amount: number, unit: string) => `Går ut om ${amount} ${unit}`,
    en: (amount: number, unit: string) => `Expires in ${amount} ${unit}`,
  },
  // Used after any number, including one.
  days: { no: 'døgn', sv: 'dygn', en: 'd' },
  hours: { no: 't', sv: 't', en: 'h' },
  minutes: timeWords.min,
});
