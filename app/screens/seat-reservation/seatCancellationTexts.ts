import { createTextWithBundle } from '../../core/texts/createTextWithBundle';
import { requestWords } from '../../core/texts/requestWords';
import { ticketWords } from '../../travel/trips/ticketWords';

export const seatCancellationTexts = createTextWithBundle({
  cancel_reservation: ticketWords.cancel,
  cancel_reservation_accessibility_label_for_single_leg: {
    no: 'Avbestill setet',
    sv: 'Avboka platsen',
    en: 'Cancel the seat',
  },
  cancel_accessibility_label_for_multiple_legs: {
    no: 'Avbestill alle setene på reisen',
    sv: 'Avboka alla platser på resan',
    en: 'Cancel all seats on the journey',
  },
  not_cancelable_seat_reservation: {
    no: 'Kan ikke avbestilles etter avgang',
    sv: 'Kan inte avbokas efter avgång',
    en: 'Can’t be cancelled after departure',
  },
  cancel_seat_reservation_alert_title: {
    no: 'Vil du avbestille?',
    sv: 'Vill du avboka?',
    en: 'Do you want to cancel?',
  },
  cancel_seat_reservation_alert_message: {
    no: 'Da kan andre reservere plassen din.',
    sv: 'Då kan andra boka din plats.',
    en: 'Then others can reserve your place.',
  },
  alert_negative_button: { no: 'Nei, behold', sv: 'Nej, behåll', en: 'No, keep it' },
  alert_positive_button: { no: 'Ja, avbestill', sv: 'Ja, avboka', en: 'Yes, cancel' },
  no_answer_yet: {
    no: 'Vi har ikke fått svar ennå',
    sv: 'Vi har inte fått svar än',
    en: 'We haven’t had an answer yet',
  },
  cancellation_unclear_message: {
    no: 'Setet kan likevel være avbestilt. Se på reservasjonene dine om litt.',
    sv: 'Platsen kan ändå vara avbokad. Titta på dina reservationer om en stund.',
    en: 'The seat may have been cancelled all the same. Look at your reservations in a while.',
  },
  log_in_to_cancel: {
    no: 'Logg inn for å avbestille setet.',
    sv: 'Logga in för att avboka platsen.',
    en: 'Log in to cancel the seat.',
  },
  could_not_cancel_seat_alert_title: {
    no: 'Vi fikk ikke avbestilt',
    sv: 'Vi kunde inte avboka',
    en: 'We could not cancel',
  },
  could_not_cancel_seat_alert_default_message: requestWords.check_network,
});
