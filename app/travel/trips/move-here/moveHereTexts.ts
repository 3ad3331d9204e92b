import { buttonWords } from '../../../core/texts/buttonWords';
import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';
import { requestWords } from '../../../core/texts/requestWords';
import { ticketWords } from '../ticketWords';

/** For tickets that are on another phone. */
export const moveHereTexts = createTextWithBundle({
  trip_on_other_device_text: {
    no: 'Billetten er på en annen telefon',
    sv: 'Biljetten finns på en annan telefon',
    en: 'The ticket is on another phone',
  },
  trip_on_other_device_modal_info_text: {
    no: 'Vil du flytte den hit? Da kan den ikke lenger vises på den andre telefonen.',
    sv: 'Vill du flytta den hit? Då kan den inte längre visas på den andra telefonen.',
    en: 'Do you want to move it here? It can then no longer be shown on the other phone.',
  },
  no_thanks: buttonWords.no_thanks,
  transfer_trip_button_text: ticketWords.move_here,
  close: buttonWords.close,
  transfer_trip_success: {
    no: 'Billetten er på denne telefonen',
    sv: 'Biljetten finns på den här telefonen',
    en: 'The ticket is on this phone',
  },
  transfer_trip_failed_title: {
    no: 'Vi fikk ikke flyttet billetten',
    sv: 'Vi kunde inte flytta biljetten',
    en: 'We couldn’t move the ticket',
  },
  transfer_trip_failed_text: requestWords.check_network,
  log_in_to_move: {
    no: 'Logg inn for å flytte billetten hit.',
    sv: 'Logga in för att flytta hit biljetten.',
    en: 'Log in to move the ticket here.',
  },
  move_unclear_title: {
    no: 'Vi har ikke fått svar ennå',
    sv: 'Vi har inte fått svar än',
    en: 'We haven’t had an answer yet',
  },
  move_unclear_text: {
    no: 'Billetten vises så snart den er her. Kommer den ikke, kan du prøve igjen om litt.',
    sv: 'Biljetten visas så snart den är här. Kommer den inte kan du försöka igen om en stund.',
    en: 'The ticket will show as soon as it is here. If it doesn’t come, try again in a while.',
  },
});
