import { createTextWithBundle } from '../../core/texts/createTextWithBundle';

/** Seats that are reserved with a season ticket. */
export const reserveSeatTexts = createTextWithBundle({
  log_in_again: {
    no: 'Logg inn for å reservere plass.',
    sv: 'Logga in för att boka plats.',
    en: 'Log in to reserve a seat.',
  },
  reserve_seat: { no: 'Reserver sete', sv: 'Boka plats', en: 'Reserve seat' },
  get_a_seat_automatically_assigned: { no: 'Velg sete for meg', sv: 'Välj plats åt mig', en: 'Choose a seat for me' },
  reserving_seat: { no: 'Reserverer setet …', sv: 'Bokar platsen …', en: 'Reserving the seat …' },
  seat_reserved: { no: 'Setet er reservert', sv: 'Platsen är bokad', en: 'The seat is reserved' },
  could_not_reserve_seat: {
    no: 'Vi fikk ikke reservert setet',
    sv: 'Vi kunde inte boka platsen',
    en: 'We could not reserve the seat',
  },
  could_not_reserve_spot_explanation: {
    no: 'Blant avgangene ser du hvilket sete du har, og du kan prøve igjen.',
    sv: 'Bland avgångarna ser du vilken plats du har, och du kan försöka igen.',
    en: 'Among the departures you see which seat you have, and you can try again.',
  },
  go_back_to_departures_btn: {
    no: 'Tilbake til avgangene',
    sv: 'Tillbaka till avgångarna',
    en: 'Back to the departures',
  },
  seat_map_could_not_be_downloaded: {
    no: 'Vi fikk ikke åpnet setekartet for dette toget.',
    sv: 'Vi kunde inte öppna platskartan för det här tåget.',
    en: 'We could not open the seat map of this train.',
  },
  dont_assign_seat_automatically_accessibility_label: {
    no: 'Tilbake til avgangene uten å reservere sete',
    sv: 'Tillbaka till avgångarna utan att boka plats',
    en: 'Back to the departures without reserving a seat',
  },

  seat_reservation_header: { no: 'Setereservasjon', sv: 'Platsbokning', en: 'Seat reservation' },
  of: { no: 'av', sv: 'av', en: 'of' },
  seat_reserved_today: { no: 'seter reservert i dag', sv: 'platser bokade idag', en: 'seats reserved today' },
  choose_departure: { no: 'Velg avgang', sv: 'Välj avgång', en: 'Departures' },
  navigate_to_reserve_seat_button: { no: 'Reserver sete', sv: 'Boka plats', en: 'Reserve seat' },
  active_reservations_list_accessibility_label: {
    no: 'Reiser med reservert sete',
    sv: 'Resor med bokad plats',
    en: 'Journeys with a reserved seat',
  },

  cancel_reservation: { no: 'Avbestill', sv: 'Avboka', en: 'Cancel' },
  cancel_reservation_accessibility_label_for_single_leg: {
    no: 'Avbestill setet',
    sv: 'Avboka platsen',
    en: 'Cancel the seat',
  },
  cancel_accessibility_label_for_multiple_legs: {
    no: 'Avbestill alle setene på reisen',
    sv: 'Avboka alla platser på resan',
    en: 'Cancel all seats on the journey',
  },
  not_cancelable_seat_reservation: {
    no: 'Kan ikke avbestilles etter avgang',
    sv: 'Kan inte avbokas efter avgång',
    en: 'Can’t be cancelled after departure',
  },
  cancel_seat_reservation_alert_title: {
    no: 'Vil du avbestille?',
    sv: 'Vill du avboka?',
    en: 'Do you want to cancel?',
  },
  cancel_seat_reservation_alert_message: {
    no: 'Da kan andre reservere plassen din.',
    sv: 'Då kan andra boka din plats.',
    en: 'Then others can reserve your place.',
  },
  alert_negative_button: { no: 'Nei, behold', sv: 'Nej, behåll', en: 'No, keep it' },
  alert_positive_button: { no: 'Ja, avbestill', sv: 'Ja, avboka', en: 'Yes, cancel' },
  could_not_cancel_seat_alert_title: {
    no: 'Vi fikk ikke avbestilt',
    sv: 'Vi kunde inte avboka',
    en: 'We could not cancel',
  },
  could_not_cancel_seat_alert_default_message: {
    no: 'Sjekk at du har nett, og prøv igjen.',
    sv: 'Kontrollera att du har nät och försök igen.',
    en: 'Check that you are online, and try again.',
  },

  app_is_deprecated_title: { no: 'Appen må oppdateres', sv: 'Appen måste uppdateras', en: 'The app needs an update' },
  app_is_deprecated_default_message: {
    no: 'Denne versjonen av appen er for gammel til å reservere seter. Oppdater den, så kan du reservere igjen.',
    sv: 'Den här versionen av appen är för gammal för att boka platser. Uppdatera den så kan du boka igen.',
    en: 'This version of the app is too old to reserve seats. Update it, and you can reserve again.',
  },
  itinerary_retrieval_alert_title: {
    no: 'Vi fant ikke avgangene',
    sv: 'Vi hittade inte avgångarna',
    en: 'We could not find the departures',
  },
  itinerary_retrieval_alert_message: {
    no: 'Sjekk at du har nett, og prøv igjen.',
    sv: 'Kontrollera att du har nät och försök igen.',
    en: 'Check that you are online, and try again.',
  },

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
  free_seating: { no: 'Ingen faste plasser', sv: 'Fri placering', en: 'Free seating' },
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
});
