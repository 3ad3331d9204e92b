import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';

export const paymentMethodListTexts = createTextWithBundle({
  no_payment_method: {
    no: 'Du har ingen betalingsmetode',
    sv: 'Du har ingen betalningsmetod',
    en: 'You do not have a payment method',
  },
  add_card: { no: 'Legg til nytt kort', sv: 'Lägg till nytt kort', en: 'Add new card' },
  delete_payment_option: {
    no: (card: string) => `Slett betalingsalternativ ${card}`,
    sv: (card: string) => `Ta bort betalningsalternativ ${card}`,
    en: (card: string) => `Delete payment option ${card}`,
  },
});
