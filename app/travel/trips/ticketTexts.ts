import { buttonWords } from '../../core/texts/buttonWords';
import { createTextWithBundle } from '../../core/texts/createTextWithBundle';
import { personWords } from '../../core/texts/personWords';
import { requestWords } from '../../core/texts/requestWords';
import { journeyWords } from '../legs/journeyWords';
import { ticketWords } from './ticketWords';

export const ticketTexts = createTextWithBundle({
  car: journeyWords.car,
  seat: journeyWords.seat,
  bed: { no: 'Seng', sv: 'Säng', en: 'Bed' },

  signed_out: {
    no: 'Du er logget ut. Logg inn for å se billettene dine',
    sv: 'Du är utloggad. Logga in för att se dina biljetter',
    en: 'You’re logged out. Log in to see your tickets',
  },

  order_or_payment_failed_alert_title: {
    no: 'Vi kan ikke gjenta kjøpet her',
    sv: 'Vi kan inte upprepa köpet här',
    en: 'We can’t repeat the purchase here',
  },
  renew_season_ticket_failed_generic_message: {
    no: 'Du kan kjøpe en ny periodebillett under Søk og kjøp.',
    sv: 'Du kan köpa en ny periodbiljett under Sök och köp.',
    en: 'You can buy a new season ticket under Search and buy.',
  },
  renewal_no_network_title: requestWords.offline,
  renewal_no_network_message: {
    no: 'Prøv igjen når du har nett.',
    sv: 'Försök igen när du har nät.',
    en: 'Try again when you are online.',
  },

  send_receipt_title: ticketWords.send_receipt,
  send_receipt_description: {
    no: 'Hvor skal vi sende kvitteringen?',
    sv: 'Vart ska vi skicka kvittot?',
    en: 'Where should we send the receipt?',
  },
  send_receipt_placeholder: personWords.email_address,
  send_receipt_confirmation_title: {
    no: 'Kvitteringen er sendt',
    sv: 'Kvittot är skickat',
    en: 'The receipt has been sent',
  },
  sent_receipt_to_email: { no: 'Vi har sendt den til', sv: 'Vi har skickat det till', en: 'We have sent it to' },
  send_receipt_confirmation_failed_title: {
    no: 'Vi fikk ikke bekreftet at kvitteringen ble sendt',
    sv: 'Vi fick ingen bekräftelse på att kvittot skickades',
    en: 'We couldn’t confirm that the receipt was sent',
  },
  receipt_signed_out: {
    no: 'Du er logget ut. Logg inn for å få kvitteringen.',
    sv: 'Du är utloggad. Logga in för att få kvittot.',
    en: 'You’re logged out. Log in to get the receipt.',
  },
  failed_sending_receipt_to_email: {
    no: 'Sjekk at du har nett, og åpne på nytt.',
    sv: 'Kontrollera att du har nät och öppna på nytt.',
    en: 'Check that you are online, then open this again.',
  },
  receipt_confirmation_success_close: buttonWords.done,
  close_modal: buttonWords.close,

  ticket_single: ticketWords.single_ticket,
  ticket_zone_extension: { no: 'Soneutvidelse', sv: 'Zonutökning', en: 'Zone extension' },
  ticket_period: ticketWords.season_ticket,
  ticket_unknown: ticketWords.ticket,
  start_ticket: { no: 'Start billetten', sv: 'Starta biljetten', en: 'Start the ticket' },
  log_in_to_start: {
    no: 'Logg inn for å starte billetten.',
    sv: 'Logga in för att starta biljetten.',
    en: 'Log in to start the ticket.',
  },
  start_ticket_now_failed_generic_message: {
    no: 'Vi fikk ikke startet billetten. Prøv igjen.',
    sv: 'Vi kunde inte starta biljetten. Försök igen.',
    en: 'We couldn’t start the ticket. Try again.',
  },
  start_ticket_now_unclear: {
    no: 'Vi har ikke fått svar ennå. Billetten kan likevel ha startet: se på den om litt.',
    sv: 'Vi har inte fått svar än. Biljetten kan ändå ha startat: titta på den om en stund.',
    en: 'We haven’t had an answer yet. The ticket may have started all the same: look at it in a while.',
  },
  ticket_details_link_cancel: { no: 'Avbestill', sv: 'Avboka', en: 'Cancel ticket' },
});
