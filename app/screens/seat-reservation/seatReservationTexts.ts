import { buttonWords } from '../../core/texts/buttonWords';
import { createTextWithBundle } from '../../core/texts/createTextWithBundle';
import { requestWords } from '../../core/texts/requestWords';
import { journeyWords } from '../../travel/legs/journeyWords';

/** What the screens for reserving seats and spots have in common. */
export const seatReservationTexts = createTextWithBundle({
  log_in_again: {
    no: 'Logg inn for å reservere plass.',
    sv: 'Logga in för att boka plats.',
    en: 'Log in to reserve a seat.',
  },
  error_title: requestWords.error,
  could_not_load_texts: { no: 'Feil ved lasting av tekst', sv: 'Fel vid inläsning av text', en: 'Error loading text' },
  from: journeyWords.from,
  to: journeyWords.to,
  change_search: journeyWords.change_search,
  close_spot_reservation: buttonWords.done,
  switch_direction: { no: 'Bytt retning', sv: 'Byt resriktning', en: 'Switch direction' },
  spot_reservation_info: {
    no: 'Du kan reservere plass på bussen fra og til holdeplasser på strekningen angitt på billetten din.',
    sv: 'Du kan boka plats på bussen från och till hållplatser på den sträcka som anges på din biljett.',
    en: 'You can reserve a spot on the bus from and to bus stops along the route specified on your ticket.',
  },
  bus_stops: { no: 'Holdeplasser', sv: 'Hållplatser', en: 'Bus stops' },
  failed_to_find_itineraries: {
    no: 'Kunne ikke finne noen avganger',
    sv: 'Hittade inga avgångar',
    en: 'Failed to find departures',
  },
  see_departures: journeyWords.see_departures,
  departure_list_accessibility_label: {
    no: 'Liste som inneholder avganger for',
    sv: 'Lista som innehåller avgångar för',
    en: 'List containing departures for',
  },
  reserve_seat: { no: 'Reserver sete', sv: 'Boka plats', en: 'Reserve seat' },
  seat_reservation_header: { no: 'Setereservasjon', sv: 'Platsbokning', en: 'Seat reservation' },
  seat_reserved_today: { no: 'seter reservert i dag', sv: 'platser bokade idag', en: 'seats reserved today' },
  choose_departure: { no: 'Velg avgang', sv: 'Välj avgång', en: 'Departures' },
  app_is_deprecated_title: { no: 'Appen må oppdateres', sv: 'Appen måste uppdateras', en: 'The app needs an update' },
  app_is_deprecated_default_message: {
    no: 'Denne versjonen av appen er for gammel til å reservere seter. Oppdater den, så kan du reservere igjen.',
    sv: 'Den här versionen av appen är för gammal för att boka platser. Uppdatera den så kan du boka igen.',
    en: 'This version of the app is too old to reserve seats. Update it, and you can reserve again.',
  },
});
