import { buttonWords } from '../../../core/texts/buttonWords';
import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';
import { featureWords } from '../../../core/texts/featureWords';
import { journeyWords } from '../../../travel/legs/journeyWords';

/** The section's own texts. Those about routes are in the favourites feature. */
export const homeFavoritesTexts = createTextWithBundle({
  favorites: featureWords.favourites,
  change: buttonWords.change,
  something_went_wrong: {
    no: 'Vi fikk ikke hentet favorittene dine. Sjekk at du har nett.',
    sv: 'Vi kunde inte hämta dina favoriter. Kontrollera att du har nät.',
    en: 'We couldn’t get your favourites. Check that you are online.',
  },
  add_favorite_button_text: { no: 'Legg til favoritt', sv: 'Lägg till favorit', en: 'Add favourite' },
  add_route_as_favorite: {
    no: 'Lagre strekningen du reiser mest, så ser du neste avgang her.',
    sv: 'Spara sträckan du reser oftast, så ser du nästa avgång här.',
    en: 'Save the route you travel most, and see its next departure here.',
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
  line: { no: 'linje', sv: 'linje', en: 'line' },
  on_track: { no: 'spor', sv: 'spår', en: 'track' },
  track: journeyWords.track,
  platform: journeyWords.platform,
});
