import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';
import { ticketWords } from '../ticketWords';

export const ticketCardTexts = createTextWithBundle({
  ticket_details: { no: 'Detaljer', sv: 'Detaljer', en: 'Details' },
  starts: ticketWords.starts,
  valid_until: ticketWords.valid_until,
  expired: { no: 'Utløpt', sv: 'Utlöpt', en: 'Expired' },
  travel_details: { no: 'Detaljer', sv: 'Detaljer', en: 'Details' },
  follow_on_map: { no: 'Følg i kartet', sv: 'Följ i kartan', en: 'Follow on map' },
  completed: { no: 'Fullført', sv: 'Avslutad', en: 'Completed' },
  departure: { no: 'Avgang', sv: 'Avgång', en: 'Departs' },
  at: { no: 'kl.', sv: 'kl.', en: 'at' },
  repeat_purchase: ticketWords.buy_again,
  cancelled: { ...ticketWords.cancelled, sv: 'Avbeställt' },
  get_the_ticket: ticketWords.move_here,
  transfer_ticket_acc_label: {
    no: 'Flytt hit, til denne telefonen',
    sv: 'Flytta hit, till den här telefonen',
    en: 'Move here, to this phone',
  },
  valid_only_on_trains: { no: 'Kun gyldig på tog.', sv: 'Endast giltigt på tåg.', en: 'Valid only on trains.' },
  left: { no: 'igjen', sv: 'kvar', en: 'left' },
  countdown: { no: 'Nedtelling', sv: 'Nedräkning', en: 'Countdown' },
});
