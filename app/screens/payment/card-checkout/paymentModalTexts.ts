import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';
import { requestWords } from '../../../core/texts/requestWords';

export const paymentModalTexts = createTextWithBundle({
  purchase: { no: 'Betaling', sv: 'Betalning', en: 'Purchase' },
  payment_method_generic_error: requestWords.something_went_wrong,
  payment_method_alert_message: {
    no: 'Kunne ikke hente betalingskort, vennligst prøv igjen!',
    sv: 'Det gick inte att hämta betalkort, försök igen!',
    en: 'Could not fetch your payment cards, please try again!',
  },
  no_card_payment: {
    no: 'Denne versjonen av appen kan ikke ta betalt i svenske kroner.',
    sv: 'Den här versionen av appen kan inte ta betalt i svenska kronor.',
    en: 'This version of the app can’t take payments in Swedish kronor.',
  },
  card_expired: {
    no: 'Kortet er utløpt. Betal med et annet kort.',
    sv: 'Kortet har gått ut. Betala med ett annat kort.',
    en: 'The card has expired. Pay with another card.',
  },
  card_blocked: {
    no: 'Kortet er sperret. Betal med et annet kort, eller snakk med banken din.',
    sv: 'Kortet är spärrat. Betala med ett annat kort eller kontakta din bank.',
    en: 'The card is blocked. Pay with another card, or contact your bank.',
  },
  not_enough_balance: {
    no: 'Det er ikke nok penger på kontoen. Betal med et annet kort.',
    sv: 'Det finns inte tillräckligt med pengar på kontot. Betala med ett annat kort.',
    en: 'There isn’t enough money in the account. Pay with another card.',
  },
  wrong_security_code: {
    no: 'Sikkerhetskoden stemmer ikke. Se på kortet og prøv igjen.',
    sv: 'Säkerhetskoden stämmer inte. Titta på kortet och försök igen.',
    en: 'The security code is wrong. Check your card and try again.',
  },
  payment_cancelled: { no: 'Betalingen ble avbrutt.', sv: 'Betalningen avbröts.', en: 'The payment was cancelled.' },
  payment_refused: {
    no: 'Betalingen ble avvist. Prøv igjen, eller betal på en annen måte.',
    sv: 'Betalningen nekades. Försök igen eller betala på ett annat sätt.',
    en: 'The payment was declined. Try again, or pay another way.',
  },
});
