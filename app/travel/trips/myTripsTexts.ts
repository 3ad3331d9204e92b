import { createTextWithBundle } from '../../core/texts/createTextWithBundle';
import { purchaseWords } from '../orders/purchaseWords';
import { ticketWords } from './ticketWords';

export const myTripsTexts = createTextWithBundle({
  valid_for: {
    no: (zones: string) => `Gyldig for ${zones}`,
    sv: (zones: string) => `Gäller för ${zones}`,
    en: (zones: string) => `Valid for ${zones}`,
  },
  passenger: { no: 'reisende', sv: 'resenär', en: 'passenger' },
  passengers: { no: 'reisende', sv: 'resenärer', en: 'passengers' },
  cancelled_trip: { no: 'Avbestilt reise', sv: 'Avbokad resa', en: 'Cancelled trip' },
  cancelled_season_ticket: { no: 'Avbestilt billett', sv: 'Avbokad biljett', en: 'Cancelled ticket' },
  completed_trip: { no: 'Fullført reise', sv: 'Avslutad resa', en: 'Completed trip' },
  completed_season_ticket: { no: 'Utløpt billett', sv: 'Utgången biljett', en: 'Expired ticket' },
  ticket_is_gone: {
    no: 'Billetten er ikke lenger her',
    sv: 'Biljetten finns inte längre här',
    en: 'This ticket is no longer here',
  },
  why_ticket_is_gone: {
    no: 'Den er avbestilt, hentet av en annen eller flyttet til en annen telefon.',
    sv: 'Den är avbokad, hämtad av någon annan eller flyttad till en annan telefon.',
    en: 'It was cancelled, picked up by someone else or moved to another phone.',
  },
  total_price: purchaseWords.total_amount,
  reference_code: { no: 'Referansekode', sv: 'Referenskod', en: 'Reference code' },
  entur_reference: { no: 'Entur-referanse', sv: 'Entur-referens', en: 'Entur reference' },
  booking_reference: ticketWords.booking_number,
  compensation: ticketWords.compensation,
  cancel_trip: { no: 'Avbestill reisen', sv: 'Avboka resan', en: 'Cancel trip' },
  trip_has_been_cancelled: { no: 'Reisen er avbestilt', sv: 'Resan är avbokad', en: 'Your trip is cancelled' },
  something_went_wrong: {
    no: 'Reisen ble ikke avbestilt',
    sv: 'Resan blev inte avbokad',
    en: 'Your trip was not cancelled',
  },

  send_receipt: ticketWords.send_receipt,
  message_copied: {
    no: 'Meldingen er kopiert. Lim den inn der du vil sende den.',
    sv: 'Meddelandet är kopierat. Klistra in det där du vill skicka det.',
    en: 'The message has been copied. Paste it where you want to send it.',
  },
});
