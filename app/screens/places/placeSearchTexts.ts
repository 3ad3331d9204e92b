import { createTextWithBundle } from '../../core/texts/createTextWithBundle';
import { journeyWords } from '../../travel/legs/journeyWords';
import { locationSettingsWords } from '../../travel/places/position/locationSettingsWords';

const count = (places: number, none: string, one: string, many: string): string =>
  places === 0 ? none : places === 1 ? one : `${places} ${many}`;

export const placeSearchTexts = createTextWithBundle({
  found: {
    no: (places: number) => count(places, 'Ingen steder funnet', 'Ett sted funnet', 'steder funnet'),
    sv: (places: number) => count(places, 'Inga platser hittades', 'En plats hittades', 'platser hittades'),
    en: (places: number) => count(places, 'No places found', 'One place found', 'places found'),
  },
  no_suggestion_match_header: {
    no: 'Vi fant ingen steder med dette navnet',
    sv: 'Vi kunde inte hitta några platser med det namnet',
    en: 'No places found',
  },
  no_suggestion_match_text: {
    no: 'Er du sikker på at du har skrevet det riktig? \n\nSend oss gjerne en tilbakemelding hvis du mener stedet burde ha dukket opp i søkeresultatet.',
    sv: 'Är du säker på att du har skrivit rätt? \n\nSkicka gärna feedback om du anser att platsen borde ha visats i sökresultatet.',
    en: 'Are you sure you typed the name of the place correctly? \n\nSend us your feedback if you think that this place should show up in the search results.',
  },
  search_result_empty_feedback_header: {
    no: 'Tilbakemelding om stedssøket',
    sv: 'Feedback för platssökning',
    en: 'Feedback about the search results',
  },
  search_result_empty_give_feedback: { no: 'Gi tilbakemelding', sv: 'Ge feedback', en: 'Give us feedback' },
  search_result_empty_feedback_placeholder: {
    no: 'Fortell oss gjerne hva du synes.',
    sv: 'Berätta gärna för oss vad du tycker.',
    en: 'We appreciate any feedback.',
  },
  give_feedback: { no: 'Gi oss en tilbakemelding', sv: 'Ge oss feedback', en: 'Send us some feedback' },
  cant_find_header: {
    no: 'Fant du ikke det du søkte etter?',
    sv: 'Hittade du inte det du sökte efter?',
    en: 'Not finding what you searched for?',
  },
  cant_find_text: {
    no: 'Gi oss gjerne en tilbakemelding dersom du mener stedet burde ha dukket opp i søkeresultatet.',
    sv: 'Ge oss gärna feedback om du anser att platsen borde ha visats i sökresultatet.',
    en: 'Send us your feedback if you think that this place should show up in the search results.',
  },
  ...locationSettingsWords,
  approve_position_for_device: {
    no: 'For å kunne gi deg et reiseforslag fra din posisjon må du godkjenne at appen får tilgang til posisjonen i innstillingene.',
    sv: 'För att kunna ge dig ett reseförslag baserat på din position måste du godkänna att appen får tillgång till positionen i inställningarna.',
    en: 'In order to give you a travel suggestion from your location, you neeed to allow the app to access your location in settings. ',
  },
  my_position: journeyWords.my_position,
  nearby: { no: 'Steder i nærheten', sv: 'Platser i närheten', en: 'Places nearby' },
  recent: journeyWords.recent_places,
  recent_searches: { no: 'Siste reisesøk', sv: 'Senaste resesök', en: 'Recent journey searches' },
  stations_and_bus_stops: { no: 'Stasjoner og holdeplasser', sv: 'Stationer och stopp', en: 'Stations and stops' },
  places: { no: 'Steder', sv: 'Platser', en: 'Places' },
  zones: { no: 'Soner', sv: 'Zoner', en: 'Zones' },
  fetch_suggestions_error: {
    no: 'En feil oppstod ved lasting av adresseforslag. Prøv igjen senere.',
    sv: 'Ett fel uppstod vid inläsningen av adressförslag. Försök igen lite senare.',
    en: 'An unexpected error has occurred when loading suggestions. Please try again later.',
  },
  in: { no: 'i', sv: 'i', en: 'in' },
  search_from_accessibility_label: { no: 'Søk fra ', sv: 'Sök från', en: 'Search from ' },
  search_to_accessibility_label: journeyWords.to_lower_case,
});

export const northPoleTexts = createTextWithBundle({
  northpole: { no: 'Nordpolen', sv: 'Nordpolen', en: 'North Pole' },
  santa: { no: 'Julenissen', sv: 'Jultomten', en: 'Santa' },
});
