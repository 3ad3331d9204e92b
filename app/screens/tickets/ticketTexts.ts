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
});
