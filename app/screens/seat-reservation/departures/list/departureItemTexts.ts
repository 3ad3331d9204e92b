import { createTextWithBundle } from '../../../../core/texts/createTextWithBundle';

export const departureItemTexts = createTextWithBundle({
  // These two follow the number directly.
  stop: { no: ' stopp', sv: ' stopp', en: ' stop' },
  stop_plural: { no: ' stopp', sv: ' stopp', en: ' stops' },
  no_stops: { no: 'Ingen stopp', sv: 'Inget stopp', en: 'No stops' },
  transfer: { no: 'bytte', sv: 'byte', en: 'transfer' },
  transfers: { no: 'bytter', sv: 'byten', en: 'transfers' },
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
