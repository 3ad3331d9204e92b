import { createTextWithBundle } from '../../core/texts/createTextWithBundle';
import { purchaseWords } from './purchaseWords';

export const bookingFooterTexts = createTextWithBundle({
  total: purchaseWords.total,
  from: { no: 'Fra', sv: 'Från', en: 'From' },
  price_changed: {
    no: (price: string) => `Prisen er endret til ${price}.`,
    sv: (price: string) => `Priset har ändrats till ${price}.`,
    en: (price: string) => `The price has changed to ${price}.`,
  },
});
