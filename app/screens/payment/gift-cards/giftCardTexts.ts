import { buttonWords } from '../../../core/texts/buttonWords';
import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';

export const giftCardTexts = createTextWithBundle({
  add_gift_card: { no: 'Legg til gavekort', sv: 'Lägg till presentkort', en: 'Add a gift card' },
  enter_gift_card_code: { no: 'Skriv inn gavekortkode', sv: 'Ange presentkortskoden', en: 'Enter gift card code' },
  gift_card_placeholder: { no: 'Gavekortkode', sv: 'Gresentkortskoden', en: 'Gift card code' },
  confirm: buttonWords.confirm,
  use_gift_card: { no: 'Bruk gavekort', sv: 'Använd presentkort', en: 'Use gift card' },
  remaining: { no: 'igjen', sv: 'igen', en: 'remaining' },
  valid_until: { no: 'Gjelder t.o.m ', sv: 'Giltig t.o.m. ', en: 'Valid until' },
  generic_gift_card_error: {
    no: 'Noe gikk galt, prøv igjen.',
    sv: 'Något gick fel, försök igen.',
    en: 'Something went wrong, please try again.',
  },
  already_added_gift_card: {
    no: 'Du har allerede lagt til dette gavekortet.',
    sv: 'Du har redan lagt till detta presentkort.',
    en: "You've already added this gift card.",
  },
  gift_card_expired: {
    no: 'Gavekortet er utløpt.',
    sv: 'Presentkortet har gått ut',
    en: 'The gift card has expired.',
  },
  remaining_amount: {
    no: (amount: string) => `Resterende ${amount} betales med din vanlige betalingsmetode`,
    sv: (amount: string) => `Resterande ${amount} betalas med din vanliga betalningsmetod`,
    en: (amount: string) => `The remaining ${amount} is paid with your usual payment method`,
  },
  /** The amount is what another payment method has to pay. */
  balance_changed: {
    no: (amount: string) => `Saldoen på gavekortet er endret. Nå gjenstår det ${amount} å betale.`,
    sv: (amount: string) => `Saldot på presentkortet har ändrats. Nu återstår ${amount} att betala.`,
    en: (amount: string) => `The balance of the gift card has changed. There is now ${amount} left to pay.`,
  },
  balance_unknown: {
    no: 'Vi fikk ikke sjekket saldoen på gavekortet. Prøv igjen, eller betal uten gavekort.',
    sv: 'Vi kunde inte kontrollera saldot på presentkortet. Försök igen eller betala utan presentkort.',
    en: 'We couldn’t check the balance of the gift card. Try again, or pay without it.',
  },
  pay_with_gift_card: { no: 'Betal med gavekort', sv: 'Betala med presentkort', en: 'Pay with gift card' },
});
