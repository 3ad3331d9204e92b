import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';
import { requestWords } from '../../../core/texts/requestWords';
import { journeyWords } from '../../../travel/legs/journeyWords';

export const departureItemTexts = createTextWithBundle({
  itinerary_retrieval_alert_title: {
    no: 'Vi fant ikke avgangene',
    sv: 'Vi hittade inte avgångarna',
    en: 'We could not find the departures',
  },
  itinerary_retrieval_alert_message: requestWords.check_network,
  your_journey: { no: 'Reisen din til', sv: 'Din resa till', en: 'Your journey to' },
  is_reserved: { no: 'er reservert.', sv: 'är bokad.', en: 'is reserved.' },
  your_seat_is: { no: 'Setet ditt er', sv: 'Din plats är', en: 'Your seat is' },
  carriage: { no: 'vogn', sv: 'vagn', en: 'carriage' },
  number: { no: 'nummer', sv: 'nummer', en: 'number' },
  you_have_not_booked_a_seat: {
    no: 'Du har ikke reservert sete',
    sv: 'Du har inte bokat plats',
    en: 'You have not reserved a seat',
  },
  free_seating: journeyWords.free_seating,
  walking_leg: { no: 'Til fots', sv: 'Till fots', en: 'On foot' },
  later_departures: { no: 'Senere avganger', sv: 'Senare avgångar', en: 'Later departures' },
  no_more_departures_this_day: {
    no: 'Ingen flere avganger denne dagen',
    sv: 'Inga fler avgångar den här dagen',
    en: 'No more departures this day',
  },
  show_departures_next_day: {
    no: 'Vis avganger neste dag',
    sv: 'Visa avgångar nästa dag',
    en: 'Show departures the next day',
  },
  ticket_valid_until_footer_text: {
    no: 'Billetten din er gyldig til',
    sv: 'Din biljett är giltig till',
    en: 'Your ticket is valid until',
  },
  loads_more_departures: {
    no: 'Laster flere avganger...',
    sv: 'Laddar fler avgångar...',
    en: 'Loading more departures...',
  },
  show_departures: { no: 'Vis avganger', sv: 'Visa avgångar', en: 'Show departures' },
  outside_reservation_period: {
    no: 'Utenfor reservasjonsperioden',
    sv: 'Utanför reservationsperioden',
    en: 'Outside reservation period',
  },
  calendar_header_list_accesibility_label: {
    no: 'Liste som inneholder dager',
    sv: 'Lista som innehåller dagar',
    en: 'List containing days',
  },
  active: { no: 'Aktiv', sv: 'Aktiv', en: 'Active' },
  can_reserve_to: {
    no: 'Du kan reservere frem til',
    sv: 'Du kan boka fram till',
    en: 'You can make reservations until',
  },
  // Both follow a number directly, hence the space.
  stop: { no: ' stopp', sv: ' stopp', en: ' stop' },
  stop_plural: { no: ' stopp', sv: ' stopp', en: ' stops' },
  no_stops: { no: 'Ingen stopp', sv: 'Inget stopp', en: 'No stops' },
  transfer: journeyWords.transfer,
  transfers: journeyWords.transfers,
  scheduled: { no: 'etter ruten', sv: 'enligt tidtabellen', en: 'by the timetable' },
  seat_reservation_not_bookable: {
    no: 'Ingen setereservasjon for denne avgangen.',
    sv: 'Ingen platsreservation på denna avgång.',
    en: 'No seat reservation for this departure.',
  },
  seat_reservation_after_departure: {
    no: 'Avgangstiden er passert.',
    sv: 'Avgångstiden har passerat.',
    en: 'The departure time has passed.',
  },
  seat_reservation_max_reservations_per_day: {
    no: 'Du har ingen setereservasjoner igjen denne dagen.',
    sv: 'Du har inga fler platsreservationer denna dag.',
    en: 'You have no seat reservations left this day.',
  },
  seat_reservation_max_one_reservation_per_direction_per_day: {
    no: 'Avbestill din reservasjon for å endre til denne avgangen',
    sv: 'Avbeställ din bokning för att byta till den här avgången.',
    en: 'Cancel your reservation to choose this departure',
  },
  seat_reservation_not_allowed_before_ticket_is_valid: {
    no: 'Denne avgangen har avreise før din periodebillett blir gyldig.',
    sv: 'Denna avgång avgår innan din periodbiljett blir giltig.',
    en: 'This journey departs before your season ticket becomes valid.',
  },
});
