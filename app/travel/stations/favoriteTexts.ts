import { createTextWithBundle } from '../../core/texts/createTextWithBundle';

/** The words of favourite routes, of the search for their stations and of their departures. */
export const favoriteTexts = createTextWithBundle({
  title_bar: { no: 'Favoritter', sv: 'Favoriter', en: 'Favourites' },
  add_new_favorite_title_bar: { no: 'Ny favoritt', sv: 'Ny favorit', en: 'New favourite' },
  add_new_favorite: { no: 'Legg til favoritt', sv: 'Lägg till favorit', en: 'Add favourite' },
  favorite_added: { no: 'Favoritten er lagret', sv: 'Favoriten har sparats', en: 'Favourite saved' },
  add_favorite_failed: {
    no: 'Vi fikk ikke lagret favoritten. Prøv igjen.',
    sv: 'Vi kunde inte spara favoriten. Försök igen.',
    en: 'We couldn’t save your favourite. Try again.',
  },
  save_favorite_failed: {
    no: 'Vi fikk ikke slettet favoritten. Prøv igjen.',
    sv: 'Vi kunde inte ta bort favoriten. Försök igen.',
    en: 'We couldn’t delete your favourite. Try again.',
  },
  fetching_favorites_error: {
    no: 'Vi fikk ikke hentet favorittene dine. Sjekk at du har nett.',
    sv: 'Vi kunde inte hämta dina favoriter. Kontrollera att du har nät.',
    en: 'We couldn’t get your favourites. Check that you are online.',
  },
  fetching_stations_error: {
    no: 'Vi fikk ikke hentet stasjonene. Sjekk at du har nett.',
    sv: 'Vi kunde inte hämta stationerna. Kontrollera att du har nät.',
    en: 'We couldn’t get the stations. Check that you are online.',
  },
  try_again: { no: 'Prøv på nytt', sv: 'Försök igen', en: 'Try again' },
  favorites_are_not_visible: {
    no: 'Favoritter er skjult på hjemskjermen. Trykk «Tilpass» nederst der for å vise dem.',
    sv: 'Favoriter är dolda på hemskärmen. Tryck på ”Anpassa” längst ner där för att visa dem.',
    en: 'Favourites are hidden on the home screen. Press “Customise” at its bottom to show them.',
  },
  do_you_often_travel_the_same_route: {
    no: 'Reiser du ofte samme strekning?',
    sv: 'Reser du ofta samma sträcka?',
    en: 'Do you often travel the same route?',
  },
  add_favorites_description: {
    no: 'Lagre den som favoritt, så ser du de neste avgangene på hjemskjermen.',
    sv: 'Spara den som favorit, så ser du nästa avgångar på hemskärmen.',
    en: 'Save it as a favourite, and see its next departures on the home screen.',
  },
  login_to_see_favorites: {
    no: 'Logg inn for å se favorittene dine.',
    sv: 'Logga in för att se dina favoriter.',
    en: 'Log in to see your favourites.',
  },
  log_in: { no: 'Logg inn', sv: 'Logga in', en: 'Log in' },
  delete: { no: 'Slett', sv: 'Ta bort', en: 'Delete' },
  cancel: { no: 'Avbryt', sv: 'Avbryt', en: 'Cancel' },
  delete_favorite: { no: 'Slette favoritten?', sv: 'Ta bort favoriten?', en: 'Delete this favourite?' },
  delete_favorite_text: {
    no: 'Du kan legge den til igjen når du vil.',
    sv: 'Du kan lägga till den igen när du vill.',
    en: 'You can add it again whenever you like.',
  },

  where_from: { no: 'Hvor fra?', sv: 'Varifrån?', en: 'Where from?' },
  where_to: { no: 'Hvor til?', sv: 'Vart?', en: 'Where to?' },
  train: { no: 'Tog', sv: 'Tåg', en: 'Train' },
  bus: { no: 'Buss', sv: 'Buss', en: 'Bus' },
  no_station_found: {
    no: 'Vi fant ingen stasjon med det navnet. Sjekk hva du har skrevet.',
    sv: 'Vi hittade ingen station med det namnet. Kontrollera vad du har skrivit.',
    en: 'We found no station of that name. Check what you have typed.',
  },
  choose_two_stations: {
    no: 'Velg to forskjellige stasjoner.',
    sv: 'Välj två olika stationer.',
    en: 'Choose two different stations.',
  },
  search_result_general_message: {
    no: 'Vi fant ingenting akkurat nå. Sjekk at du har nett, og prøv igjen.',
    sv: 'Vi hittade inget just nu. Kontrollera att du har nät och försök igen.',
    en: 'We found nothing just now. Check that you are online and try again.',
  },

  favorite: { no: 'Favoritt', sv: 'Favorit', en: 'Favourite' },
  my_places_empty: {
    no: 'Vi fant ingen avganger på denne strekningen.',
    sv: 'Vi hittade inga avgångar på den här sträckan.',
    en: 'We found no departures on this route.',
  },
  navigate_to_search: { no: 'Se flere avganger', sv: 'Se fler avgångar', en: 'See more departures' },
  fetch_later: { no: 'Hent senere avganger', sv: 'Hämta senare avgångar', en: 'Get later departures' },
  error_fetch_later: {
    no: 'Vi fikk ikke hentet senere avganger.',
    sv: 'Vi kunde inte hämta senare avgångar.',
    en: 'We couldn’t get later departures.',
  },

  cancelled: { no: 'Innstilt', sv: 'Inställd', en: 'Cancelled' },
  partially_cancelled: { no: 'Delvis innstilt', sv: 'Delvis inställd', en: 'Partially cancelled' },
  rail_replacement_bus: { no: 'Buss for tog', sv: 'Ersättningsbuss', en: 'Rail replacement bus' },
  delayed: { no: 'Forsinket', sv: 'Försenad', en: 'Delayed' },
  on_time: { no: 'I rute', sv: 'I tid', en: 'On time' },
  arrived: { no: 'Ankommet', sv: 'Framme', en: 'Arrived' },
  original: { no: 'Opprinnelig', sv: 'Ursprunglig', en: 'Original' },
  departure: { no: 'avgang', sv: 'avgång', en: 'departure' },
  arrival: { no: 'ankomst', sv: 'ankomst', en: 'arrival' },
  at: { no: 'klokken', sv: 'klockan', en: 'at' },
  with: { no: 'med', sv: 'med', en: 'with' },
  line: { no: 'linje', sv: 'linje', en: 'line' },
  from: { no: 'fra', sv: 'från', en: 'from' },
  to: { no: 'til', sv: 'till', en: 'to' },
  on_track: { no: 'spor', sv: 'spår', en: 'track' },
  track: { no: 'Spor', sv: 'Spår', en: 'Track' },
  platform: { no: 'Plattform', sv: 'Plattform', en: 'Platform' },
});
