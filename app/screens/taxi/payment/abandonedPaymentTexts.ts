import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';

export const abandonedPaymentTexts = createTextWithBundle({
  not_ordered: { no: 'Taxien ble ikke bestilt', sv: 'Taxin blev inte beställd', en: 'Your taxi wasn’t ordered' },
  no_taxi_comes: {
    no: (door: string) => `Det kommer ingen taxi til ${door}. Du har ikke betalt noe.`,
    sv: (door: string) => `Det kommer ingen taxi till ${door}. Du har inte betalat något.`,
    en: (door: string) => `No taxi is coming to ${door}. You haven’t paid anything.`,
  },
});
