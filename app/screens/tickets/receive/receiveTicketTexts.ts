import { buttonWords } from '../../../core/texts/buttonWords';
import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';
import { requestWords } from '../../../core/texts/requestWords';
import { ticketWords } from '../../../travel/trips/ticketWords';

export const receiveTicketTexts = createTextWithBundle({
  cancel: buttonWords.cancel,
  fetch_ticket: { no: 'Hent billett', sv: 'Hämta biljett', en: 'Pick up ticket' },
  fetched: {
    no: 'Du har hentet billetten',
    sv: 'Du har hämtat biljetten',
    en: 'You have picked up the ticket',
  },
  fetch_ticket_error: { no: 'Kunne ikke finne billett', sv: 'Hittade ingen biljett', en: 'Could not find ticket' },
  no_network: {
    no: `${requestWords.offline.no}. Åpne lenken på nytt når du er på nett igjen.`,
    sv: `${requestWords.offline.sv}. Öppna länken igen när du är uppkopplad.`,
    en: `${requestWords.offline.en}. Open the link again when you are back online.`,
  },
  starting_in_7_days: { no: 'Starter om\n7 dager', sv: 'Startar om\n7 dagar', en: 'Starts in\n7 days' },
  valid_for: ticketWords.valid_for,
  login_to_fetch: {
    no: 'Logg inn for å hente billett',
    sv: 'Logga in för att hämta biljett',
    en: 'Log in to fetch ticket',
  },
});
