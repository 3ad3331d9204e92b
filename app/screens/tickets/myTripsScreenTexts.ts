import { createTextWithBundle } from '../../core/texts/createTextWithBundle';
import { requestWords } from '../../core/texts/requestWords';
import { ticketWords } from '../../travel/trips/ticketWords';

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
  drag_to_refresh: requestWords.drag_to_refresh,
  last_updated: requestWords.last_updated,
  fetch_more_completed_trips: { no: 'Vis flere', sv: 'Visa fler', en: 'Show more' },
  transferred_trips: { no: 'Videresendte billetter', sv: 'Vidarebefordrade biljetter', en: 'Tickets sent to others' },
  ticket_picked_up_by_another_user: {
    no: 'En annen reisende har hentet billetten',
    sv: 'En annan resenär har hämtat biljetten',
    en: 'Another traveller has taken this ticket',
  },

  starts: ticketWords.starts,
  valid_until: ticketWords.valid_until,
  expired: ticketWords.expired,
  cancelled: ticketWords.cancelled,
  ticket_details: { no: 'Detaljer', sv: 'Detaljer', en: 'Details' },
  ticket_can_be_transferred: {
    no: 'Billetten kan sendes til andre',
    sv: 'Biljetten kan skickas till andra',
    en: 'This ticket can be sent to others',
  },
  tickets_title_bar: { no: 'Mine billetter', sv: 'Mina biljetter', en: 'My tickets' },
  ticket_details_title_bar: { no: 'Billetten din', sv: 'Din biljett', en: 'Your ticket' },
  completed_trips_title_bar: ticketWords.completed_trips,
  cancelled_trips_title_bar: { no: 'Avbestilte reiser', sv: 'Avbokade resor', en: 'Cancelled trips' },
  transferred_trips_title_bar: {
    no: 'Videresendte billetter',
    sv: 'Vidarebefordrade biljetter',
    en: 'Tickets sent to others',
  },
  cancel_ticket_title_bar: ticketWords.cancel,
  ticket_receipt_title_bar: ticketWords.receipt,
  change_ticket: { no: 'Endre billett', sv: 'Ändra biljett', en: 'Change ticket' },
  transfer_ticket_title_bar: { no: 'Flytt billetten', sv: 'Flytta biljetten', en: 'Move ticket' },
  compensation_and_discount_title_no: ticketWords.compensation,
  forwarded: { no: 'Videresendt', sv: 'Vidarebefordrad', en: 'Sent to someone else' },
  single_zone_ticket: ticketWords.single_ticket,
  ticket_forwarded_to_another_user: {
    no: 'En annen reisende har hentet billetten.',
    sv: 'En annan resenär har hämtat biljetten.',
    en: 'Another traveller has taken this ticket.',
  },
  renew_season_ticket: { no: 'Forny periodebillett', sv: 'Förnya periodbiljett', en: 'Renew season ticket' },
  buy_extension_ticket: { no: 'Kjøp ekstra soner', sv: 'Köp fler zoner', en: 'Buy extra zones' },
  important_message: {
    no: 'Viktig melding om reisen din',
    sv: 'Viktigt meddelande om din resa',
    en: 'Important info about your trip',
  },
});
