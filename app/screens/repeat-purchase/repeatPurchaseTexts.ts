import { buttonWords } from '../../core/texts/buttonWords';
import { createTextWithBundle } from '../../core/texts/createTextWithBundle';

export const repeatPurchaseTexts = createTextWithBundle({
  season_ticket: { no: 'periodebillett', sv: 'periodbiljett', en: 'season ticket' },
  change: buttonWords.change,
  change_startime: { no: 'Endre starttidspunkt', sv: 'Ändra starttid', en: 'Change start time' },
  local_ticket: { no: 'Lokalbillett', sv: 'Lokalbiljett', en: 'Local ticket' },
  valid_from: { no: 'Gyldig fra', sv: 'Giltig från', en: 'Valid from' },
  supplementary_product: { no: 'Tilleggsprodukt', sv: 'Tilläggsprodukt', en: 'Supplementary product' },
  with: { no: 'med', sv: 'med', en: 'with' },
});
