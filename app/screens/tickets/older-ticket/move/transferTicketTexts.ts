import { buttonWords } from '../../../../core/texts/buttonWords';
import { createTextWithBundle } from '../../../../core/texts/createTextWithBundle';
import { requestWords } from '../../../../core/texts/requestWords';
import { ticketWords } from '../../../../travel/trips/ticketWords';

export const transferTicketTexts = createTextWithBundle({
  transfer_ticket_generic_error: {
    no: 'Vi får ikke hentet billetten. Sjekk at du har nett, og prøv igjen.',
    sv: 'Vi kan inte hämta biljetten. Kontrollera att du har nät och försök igen.',
    en: 'We can’t get the ticket. Check your connection and try again.',
  },
  transfer_ticket_button_text: ticketWords.move_here,
  transfer_ticket_alert_title_on_success: {
    no: 'Billetten er på denne telefonen',
    sv: 'Biljetten finns på den här telefonen',
    en: 'The ticket is on this phone',
  },
  transfer_ticket_alert_message_on_success: {
    no: 'Nå er det her du viser den.',
    sv: 'Nu är det här du visar den.',
    en: 'This is where you show it now.',
  },
  transfer_ticket_alert_title_on_error: {
    no: 'Vi fikk ikke bekreftet at billetten ble flyttet',
    sv: 'Vi fick ingen bekräftelse på att biljetten flyttades',
    en: 'We couldn’t confirm that the ticket was moved',
  },
  transfer_ticket_alert_message_on_error: requestWords.check_network,
  transfer_ticket_alert_dismiss: buttonWords.ok,
});
