import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';
import { purchaseWords } from '../../../travel/orders/purchaseWords';

export const travelSummaryTexts = createTextWithBundle({
  outbound_journey: { no: 'Utreise', sv: 'Utresa', en: 'Outbound' },
  return_journey: { no: 'Retur', sv: 'Återresa', en: 'Return' },
  sum_outbound: { no: 'Sum utreise', sv: 'Summa utresa', en: 'Sum outbound' },
  sum_return: { no: 'Sum retur', sv: 'Summa återresa', en: 'Sum return' },
  total: purchaseWords.total,
  my_travel_choices: { no: 'Mine reisevalg', sv: 'Mina reseval', en: 'My travel choices' },
  other: { no: 'Annet', sv: 'Annat', en: 'Other' },
});
