import { buttonWords } from '../../../core/texts/buttonWords';
import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';
import { journeyWords } from '../../../travel/legs/journeyWords';

export const busSpotTexts = createTextWithBundle({
  loading: { no: 'Henter holdeplassene', sv: 'Hämtar hållplatserna', en: 'Loading the stops' },
  could_not_load: {
    no: 'Vi fikk ikke hentet holdeplassene til billetten din.',
    sv: 'Vi kunde inte hämta hållplatserna för din biljett.',
    en: 'We couldn’t load the stops of your ticket.',
  },
  no_stops: {
    no: 'Vi finner ingen holdeplasser for denne billetten. Kontakt kundeservice for å reservere plass.',
    sv: 'Vi hittar inga hållplatser för den här biljetten. Kontakta kundservice för att boka plats.',
    en: 'We can’t find any stops for this ticket. Contact customer service to reserve a spot.',
  },
  go_back: buttonWords.go_back,
  pick: { no: 'Velg', sv: 'Välj', en: 'Pick' },
  where_from: journeyWords.travel_from,
  where_to: journeyWords.travel_to,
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
  confirm_spot_reservation_title: {
    no: 'Bekreft plassreservasjon',
    sv: 'Bekräfta platsbokning',
    en: 'Confirm spot reservation',
  },
  confirm: buttonWords.confirm,
  cancel: buttonWords.cancel,
  fetch_later: { no: 'Vis flere reiseforslag', sv: 'Visa fler reseförslag', en: 'Show more suggestions' },
});
