import { buttonWords } from '../../core/texts/buttonWords';
import { createTextWithBundle } from '../../core/texts/createTextWithBundle';
import { journeyWords } from '../../travel/legs/journeyWords';
import { ticketWords } from '../../travel/trips/ticketWords';

export const repeatPurchaseTexts = createTextWithBundle({
  season_ticket: { no: 'periodebillett', sv: 'periodbiljett', en: 'season ticket' },
  change: buttonWords.change,
  change_startime: { no: 'Endre starttidspunkt', sv: 'Ändra starttid', en: 'Change start time' },
  local_ticket: ticketWords.local_ticket,
  valid_from: ticketWords.valid_from,
  supplementary_product: { no: 'Tilleggsprodukt', sv: 'Tilläggsprodukt', en: 'Supplementary product' },
  with: journeyWords.with,
});
