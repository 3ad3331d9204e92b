import { createTextWithBundle } from '../../core/texts/createTextWithBundle';

/** The words of the list of trips, of its cards, and of what can be done from them. */
export const myTripsScreenTexts = createTextWithBundle({
  active_title: { no: 'Aktive', sv: 'Aktiva', en: 'Active' },
  completed_title: { no: 'Fullførte', sv: 'Avslutade', en: 'Completed' },
  cancelled_title: { no: 'Avbestilte', sv: 'Avbokade', en: 'Cancelled' },
  no_active_tickets: {
    no: 'Du har ingen aktive billetter',
    sv: 'Du har inga aktiva biljetter',
    en: 'You have no active tickets',
  },
  empty_state_title: { no: 'Ingen reiser her ennå', sv: 'Inga resor här än', en: 'No trips here yet' },
  empty_state_text: {
    no: 'Savner du en billett? Last inn listen på nytt.',
    sv: 'Saknar du en biljett? Ladda om listan.',
    en: 'Is a ticket missing? Load the list again.',
  },
  tickets_not_loaded: {
    no: 'Vi fikk ikke hentet billettene dine. Sjekk at du har nett.',
    sv: 'Vi kunde inte hämta dina biljetter. Kontrollera att du har nät.',
    en: 'We couldn’t get your tickets. Check that you are online.',
  },
  try_again: { no: 'Prøv på nytt', sv: 'Försök igen', en: 'Try again' },
  drag_to_refresh: { no: 'Dra ned for å oppdatere', sv: 'Dra nedåt för att uppdatera', en: 'Pull down to refresh' },
  last_updated: { no: 'Sist oppdatert', sv: 'Senast uppdaterad', en: 'Last updated' },
  fetch_more_completed_trips: { no: 'Vis flere', sv: 'Visa fler', en: 'Show more' },
  transferred_trips: { no: 'Videresendte billetter', sv: 'Vidarebefordrade biljetter', en: 'Tickets sent to others' },
  ticket_picked_up_by_another_user: {
    no: 'En annen reisende har hentet billetten',
    sv: 'En annan resenär har hämtat biljetten',
    en: 'Another traveller has taken this ticket',
  },

  starts: { no: 'Starter', sv: 'Startar', en: 'Starts' },
  valid_until: { no: 'Gyldig til', sv: 'Giltig till', en: 'Valid until' },
  expired: { no: 'Utløpt', sv: 'Utgången', en: 'Expired' },
  cancelled: { no: 'Avbestilt', sv: 'Avbokad', en: 'Cancelled' },
  ticket_details: { no: 'Detaljer', sv: 'Detaljer', en: 'Details' },
  ticket_can_be_transferred: {
    no: 'Billetten kan sendes til andre',
    sv: 'Biljetten kan skickas till andra',
    en: 'This ticket can be sent to others',
  },

  start_ticket: { no: 'Start billetten', sv: 'Starta biljetten', en: 'Start the ticket' },
  received_ticket: { no: 'Mottatt billett', sv: 'Mottagen biljett', en: 'Received ticket' },
  activate_before: {
    no: 'Start billetten før du går om bord.',
    sv: 'Starta biljetten innan du går ombord.',
    en: 'Start the ticket before you board.',
  },
  start_ticket_now_failed_generic_message: {
    no: 'Vi fikk ikke startet billetten. Prøv igjen.',
    sv: 'Vi kunde inte starta biljetten. Försök igen.',
    en: 'We couldn’t start the ticket. Try again.',
  },
});
