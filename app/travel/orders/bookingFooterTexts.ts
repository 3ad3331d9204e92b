import { createTextWithBundle } from '../../core/texts/createTextWithBundle';

export const bookingFooterTexts = createTextWithBundle({
  total: { no: 'Totalt', sv: 'Totalt', en: 'Total' },
  from: { no: 'Fra', sv: 'Från', en: 'From' },
  price_changed: {
    no: (price: string) => `Prisen er endret til ${price}.`,
    sv: (price: string) => `Priset har ändrats till ${price}.`,
    en: (price: string) => `The price has changed to ${price}.`,
  },
});
