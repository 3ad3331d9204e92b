/*
 * Holds the wording of the payment screens in Norwegian, Swedish and English.
 * `createTextWithBundle` turns the table into a function that is called with a key, as in
 * `paymentTexts('payment')`, so callers never pick a language themselves. Most entries are whole
 * sentences or labels, but `pay_with` and `card` are fragments that `getPayWithText` joins with a
 * space: "Betal med" and "kort" become "Betal med kort". A fragment therefore needs no space of
 * its own at either end.
 */
import { buttonWords } from '../../core/texts/buttonWords';
import { createTextWithBundle } from '../../core/texts/createTextWithBundle';

/**
 * The outcome texts are not interchangeable, since they tell the traveller what to do next.
 * `payment_failed_message`, `payment_not_received` and `payment_not_sent` invite another try,
 * while `payment_unclear` goes with advice not to pay again; showing the wrong one could lead to a
 * double payment. `RedirectPayment` uses `payment_not_received` for a failure and
 * `payment_failed_message` for a cancellation. The footer tests look up some Norwegian wordings
 * literally, such as "Takk for at du reiser med oss", so a change there must be made in both
 * places.
 */
export const paymentTexts = createTextWithBundle({
  payment: { no: 'Betaling', sv: 'Betalning', en: 'Payment' },
  choose_payment_method: { no: 'Velg betalingsmåte', sv: 'Välj betalsätt', en: 'Choose payment method' },
  could_not_load_payment_methods: {
    no: 'Vi fikk ikke hentet betalingsmåtene.',
    sv: 'Vi kunde inte hämta betalsätten.',
    en: 'We couldn’t load the payment methods.',
  },
  no_payment_methods: {
    no: 'Det finnes ingen betalingsmåter for dette kjøpet.',
    sv: 'Det finns inga betalsätt för det här köpet.',
    en: 'There are no payment methods for this purchase.',
  },
  pay_with: { no: 'Betal med', sv: 'Betala med', en: 'Pay with' },
  card: { no: 'kort', sv: 'kort', en: 'card' },
  new_payment_card: { no: 'Nytt betalingskort', sv: 'Nytt betalkort', en: 'New payment card' },
  thank_you_for_travelling: {
    no: 'Takk for at du reiser med oss',
    sv: 'Tack för att du reser med oss',
    en: 'Thank you for travelling with us',
  },
  executing_payment: {
    no: 'Vi fullfører betalingen …',
    sv: 'Vi slutför betalningen …',
    en: 'Completing your payment …',
  },
  payment_failed_message: {
    no: 'Betalingen gikk ikke gjennom. Prøv igjen, eller velg en annen betalingsmåte.',
    sv: 'Betalningen gick inte igenom. Försök igen eller välj ett annat betalsätt.',
    en: 'The payment didn’t go through. Try again, or choose another payment method.',
  },
  /** Shown after an unclear outcome: the money may still arrive. */
  payment_not_received: {
    no: 'Vi har ikke fått betalingen ennå. Prøv igjen, eller velg en annen betalingsmåte.',
    sv: 'Vi har inte fått betalningen ännu. Försök igen eller välj ett annat betalsätt.',
    en: 'We haven’t received the payment yet. Try again, or choose another payment method.',
  },
  payment_not_sent: {
    no: 'Du var uten nett, så betalingen ble ikke sendt. Prøv igjen når du har nett.',
    sv: 'Du saknade nät, så betalningen skickades inte. Försök igen när du har nät.',
    en: 'You were offline, so the payment wasn’t sent. Try again when you are online.',
  },
  /** For orders that cost nothing. */
  confirmation_unsent: {
    no: 'Bestillingen ble ikke sendt. Prøv igjen når du har nett.',
    sv: 'Beställningen skickades inte. Försök igen när du har nät.',
    en: 'The order wasn’t sent. Try again when you’re online.',
  },
  confirmation_unclear: {
    no: 'Vi vet ikke om bestillingen gikk gjennom. Prøv igjen når du har nett.',
    sv: 'Vi vet inte om beställningen gick igenom. Försök igen när du har nät.',
    en: 'We don’t know whether the order went through. Try again when you’re online.',
  },
  performing_vipps_payment: {
    no: 'Fullfør betalingen i Vipps',
    sv: 'Slutför betalningen i Vipps',
    en: 'Complete the payment in Vipps',
  },
  loading: { no: 'Laster …', sv: 'Laddar …', en: 'Loading …' },
  checking_payment: {
    no: 'Vi sjekker om betalingen gikk gjennom …',
    sv: 'Vi kontrollerar om betalningen gick igenom …',
    en: 'Checking whether the payment went through …',
  },
  payment_unclear: {
    no: 'Vi vet ikke om betalingen gikk gjennom.',
    sv: 'Vi vet inte om betalningen gick igenom.',
    en: 'We don’t know whether the payment went through.',
  },
  payment_unclear_advice: {
    no: 'Ikke betal på nytt. Vi sjekker igjen når du har nett.',
    sv: 'Betala inte en gång till. Vi kontrollerar igen när du har nät.',
    en: 'Please don’t pay again. We’ll check again when you’re back online.',
  },
  check_again: buttonWords.check_again,
  order_ended: {
    no: 'Bestillingen er utløpt',
    sv: 'Beställningen har gått ut',
    en: 'The order has expired',
  },
  order_ended_advice: {
    no: 'Start kjøpet på nytt for å få billett.',
    sv: 'Börja om med köpet för att få en biljett.',
    en: 'Start the purchase again to get a ticket.',
  },
  start_again: { no: 'Start på nytt', sv: 'Börja om', en: 'Start again' },
});
