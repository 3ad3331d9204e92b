import { createTextWithBundle } from '../../core/texts/createTextWithBundle';

export const bookingFooterTexts = createTextWithBundle({
  change_passenger: { no: 'Endre reisende', sv: 'Ändra resenär', en: 'Change passenger(s)' },
  total: { no: 'Totalt', sv: 'Totalt', en: 'Total' },
  from: { no: 'Fra', sv: 'Från', en: 'From' },
  price_details: { no: 'Prisdetaljer', sv: 'Prisuppgifter', en: 'Price details' },
  show_details: { no: 'Vis detaljer', sv: 'Visa detaljer', en: 'Show details' },
  hide_details: { no: 'Skjul detaljer', sv: 'Dölj detaljer', en: 'Hide details' },
  price_changed: {
    no: (price: string) => `Prisen er endret til ${price}.`,
    sv: (price: string) => `Priset har ändrats till ${price}.`,
    en: (price: string) => `The price has changed to ${price}.`,
  },
});
