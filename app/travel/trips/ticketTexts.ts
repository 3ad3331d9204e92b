import { createTextWithBundle } from '../../core/texts/createTextWithBundle';

export const ticketTexts = createTextWithBundle({
  tickets_title_bar: { no: 'Mine billetter', sv: 'Mina biljetter', en: 'My tickets' },
  ticket_details_title_bar: { no: 'Billetten din', sv: 'Din biljett', en: 'Your ticket' },
  completed_trips_title_bar: { no: 'Fullførte reiser', sv: 'Avslutade resor', en: 'Completed trips' },
  cancelled_trips_title_bar: { no: 'Avbestilte reiser', sv: 'Avbokade resor', en: 'Cancelled trips' },
  transferred_trips_title_bar: {
    no: 'Videresendte billetter',
    sv: 'Vidarebefordrade biljetter',
    en: 'Tickets sent to others',
  },
  cancel_ticket_title_bar: { no: 'Avbestill', sv: 'Avboka', en: 'Cancel' },
  ticket_receipt_title_bar: { no: 'Kvittering', sv: 'Kvitto', en: 'Receipt' },
  change_ticket: { no: 'Endre billetten', sv: 'Ändra biljetten', en: 'Change ticket' },
  transfer_ticket_title_bar: { no: 'Flytt billetten', sv: 'Flytta biljetten', en: 'Move ticket' },
  compensation_and_discount_title_no: {
    no: 'Refusjon og prisavslag',
    sv: 'Ersättning och prisavdrag',
    en: 'Compensation and refunds',
  },

  location_title: {
    no: 'Her går bussen fra',
    sv: 'Härifrån går bussen',
    en: 'Where the bus departs',
  },
  car: { no: 'Vogn', sv: 'Vagn', en: 'Carriage' },
  floor: {
    no: (floor: string) => `${floor}. etasje`,
    sv: (floor: string) => `Våning ${floor}`,
    en: (floor: string) => `Floor ${floor}`,
  },
  seat: { no: 'Sete', sv: 'Plats', en: 'Seat' },
  bed: { no: 'Seng', sv: 'Säng', en: 'Bed' },
  sleep_compartment: { no: 'Kupé', sv: 'Kupé', en: 'Compartment' },

  send_receipt_title: { no: 'Send kvittering', sv: 'Skicka kvitto', en: 'Send receipt' },
  send_receipt_text: {
    no: 'Vi sender kvitteringen på e-post.',
    sv: 'Vi skickar kvittot med e-post.',
    en: 'We send the receipt by email.',
  },
  last_used_email: { no: 'Sist brukt', sv: 'Senast använd', en: 'Last used' },
  fill_email: { no: 'E-postadresse', sv: 'E-postadress', en: 'Email address' },
  send_receipt_description: {
    no: 'Hvor skal vi sende kvitteringen?',
    sv: 'Vart ska vi skicka kvittot?',
    en: 'Where should we send the receipt?',
  },
  send_receipt_placeholder: { no: 'E-postadresse', sv: 'E-postadress', en: 'Email address' },
  send_receipt_confirmation_title: {
    no: 'Kvitteringen er sendt',
    sv: 'Kvittot är skickat',
    en: 'The receipt has been sent',
  },
  sent_receipt_to_email: { no: 'Vi har sendt den til', sv: 'Vi har skickat det till', en: 'We have sent it to' },
  send_receipt_confirmation_failed_title: {
    no: 'Kvitteringen ble ikke sendt',
    sv: 'Kvittot skickades inte',
    en: 'The receipt was not sent',
  },
  failed_sending_receipt_to_email: {
    no: 'Sjekk at du har nett, og prøv igjen.',
    sv: 'Kontrollera att du har nät och försök igen.',
    en: 'Check that you are online, and try again.',
  },
  receipt_confirmation_success_close: { no: 'Ferdig', sv: 'Klar', en: 'Done' },
  close_modal: { no: 'Lukk', sv: 'Stäng', en: 'Close' },
});
