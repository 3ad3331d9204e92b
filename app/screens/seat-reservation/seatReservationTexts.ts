import { createTextWithBundle } from '../../core/texts/createTextWithBundle';

/** What the screens for reserving seats and spots have in common. */
export const seatReservationTexts = createTextWithBundle({
  show_departures: { no: 'Vis avganger', sv: 'Visa avgångar', en: 'Show departures' },
  outside_reservation_period: {
    no: 'Utenfor reservasjonsperioden',
    sv: 'Utanför reservationsperioden',
    en: 'Outside reservation period',
  },
  error_title: { no: 'Feil', sv: 'Fel', en: 'Error' },
  could_not_load_texts: { no: 'Feil ved lasting av tekst', sv: 'Fel vid inläsning av text', en: 'Error loading text' },
  calendar_header_list_accesibility_label: {
    no: 'Liste som inneholder dager',
    sv: 'Lista som innehåller dagar',
    en: 'List containing days',
  },
  active: { no: 'Aktiv', sv: 'Aktiv', en: 'Active' },
  from: { no: 'Fra', sv: 'Från', en: 'From' },
  to: { no: 'Til', sv: 'Till', en: 'To' },
  you_have_reserved_seat_number: {
    no: 'Du har reservert sete nummer',
    sv: 'Du har bokat plats nummer',
    en: 'You have reserved seat number',
  },
  in_carriage_number: { no: 'i vogn nummer', sv: 'i vagn nummer', en: 'in carriage number' },
  pick: { no: 'Velg', sv: 'Välj', en: 'Pick' },
  change_search: { no: 'Endre søket', sv: 'Ändra sökning', en: 'Change search' },
  can_reserve_to: {
    no: 'Du kan reservere frem til',
    sv: 'Du kan boka fram till',
    en: 'You can make reservations until',
  },
  close_spot_reservation: { no: 'Ferdig', sv: 'Klar', en: 'Done' },
  switch_direction: { no: 'Bytt retning', sv: 'Byt resriktning', en: 'Switch direction' },
  spot_reservation_info: {
    no: 'Du kan reservere plass på bussen fra og til holdeplasser på strekningen angitt på billetten din.',
    sv: 'Du kan boka plats på bussen från och till hållplatser på den sträcka som anges på din biljett.',
    en: 'You can reserve a spot on the bus from and to bus stops along the route specified on your ticket.',
  },
  close: { no: 'Lukk', sv: 'Stäng', en: 'Close' },
  bus_stops: { no: 'Holdeplasser', sv: 'Hållplatser', en: 'Bus stops' },
  where_from: { no: 'Reise fra', sv: 'Resa från', en: 'Travel from' },
  where_to: { no: 'Reise til', sv: 'Resa till', en: 'Travel to' },
  station_input_field_accessibility_label_postfix: {
    no: 'Trykk for å endre',
    sv: 'Tryck för att ändra',
    en: 'Click to change',
  },
  empty_station_input_field_accessibility_label: {
    no: 'Du har enda ikke valgt holdeplass. Trykk for å legge til.',
    sv: 'Du har ännu inte valt ett stopp. Tryck för att lägga till.',
    en: 'You have not yet chosen a stop. Tap to add.',
  },
  failed_to_find_itineraries: {
    no: 'Kunne ikke finne noen avganger',
    sv: 'Hittade inga avgångar',
    en: 'Failed to find departures',
  },
  failed_to_find_itineraries_next_day_button: { no: 'Vis neste dag', sv: 'Visa nästa dag', en: 'Show next day' },
  failed_to_find_itineraries_route_does_not_exist: {
    no: 'Kunne ikke finne noen avganger mellom disse holdeplassene. Prøv å endre søket.',
    sv: 'Hittade inga avgångar mellan dessa hållplatser. Prova att ändra din sökning.',
    en: 'Could not find any departures between these two stops. Try to change your search.',
  },
  failed_to_find_itineraries_missing_stations: {
    no: 'Du må velge fra og til for å få opp resieforslag.',
    sv: 'Du måste välja från och till för att få reseförslag.',
    en: 'You must choose from and to stops to get travel suggestions.',
  },
  already_reserved_spot_for_given_direction: {
    no: 'Du har allerede reservert plass på en avgang i denne retningen denne dagen.',
    sv: 'Du har redan reserverat en plats vid en avgång i denna riktning denna dag.',
    en: 'You have already reserved a spot on a departure in this direction this day.',
  },
  see_departures: { no: 'Se avganger', sv: 'Visa avgångar', en: 'See departures' },
  departure_list_accessibility_label: {
    no: 'Liste som inneholder avganger for',
    sv: 'Lista som innehåller avgångar för',
    en: 'List containing departures for',
  },
  loads_more_departures: {
    no: 'Laster flere avganger...',
    sv: 'Laddar fler avgångar...',
    en: 'Loading more departures...',
  },
  confirm_spot_reservation_title: {
    no: 'Bekreft plassreservasjon',
    sv: 'Bekräfta platsbokning',
    en: 'Confirm spot reservation',
  },
  confirm: { no: 'Bekreft', sv: 'Bekräfta', en: 'Confirm' },
  cancel: { no: 'Avbryt', sv: 'Avbryt', en: 'Cancel' },
  fetch_later: { no: 'Vis flere reiseforslag', sv: 'Visa fler reseförslag', en: 'Show more suggestions' },
});
