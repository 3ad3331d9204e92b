import { buttonWords } from '../../../core/texts/buttonWords';
import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';
import { requestWords } from '../../../core/texts/requestWords';

export const reservationOnTicketTexts = createTextWithBundle({
  spot_reservation_title: { no: 'Plassreservasjon', sv: 'Platsbokning', en: 'Booking tickets' },
  spot_reservation_subheader: {
    no: 'Du må reservere plass på bussen',
    sv: 'Du måste reservera en plats på bussen',
    en: 'You must reserve a seat on the bus',
  },
  navigate_to_reserve_spot_button: { no: 'Reserver plass', sv: 'Boka plats', en: 'Reserve spot' },
  error_title: requestWords.error,
  could_not_load_texts: { no: 'Feil ved lasting av tekst', sv: 'Fel vid inläsning av text', en: 'Error loading text' },
  seat_reservation_header: { no: 'Setereservasjon', sv: 'Platsbokning', en: 'Seat reservation' },
  more_info_seat_reservation: {
    no: 'Trykk for mer informasjon om setereservasjon.',
    sv: 'Klicka för mer information om platsreservation.',
    en: 'Press here for more information about seat reservation.',
  },
  of: { no: 'av', sv: 'av', en: 'of' },
  navigate_to_reserve_seat_button: { no: 'Reserver sete', sv: 'Boka plats', en: 'Reserve seat' },
  active_reservations_list_accessibility_label: {
    no: 'Reiser med reservert sete',
    sv: 'Resor med bokad plats',
    en: 'Journeys with a reserved seat',
  },
  you_have_reserved_seat_number: {
    no: 'Du har reservert sete nummer',
    sv: 'Du har bokat plats nummer',
    en: 'You have reserved seat number',
  },
  in_carriage_number: { no: 'i vogn nummer', sv: 'i vagn nummer', en: 'in carriage number' },
  close: buttonWords.close,
});
