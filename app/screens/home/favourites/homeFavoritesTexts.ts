import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';

/** The frame of the section; the words of its routes are the favourites' own. */
export const homeFavoritesTexts = createTextWithBundle({
  favorites: { no: 'Favoritter', sv: 'Favoriter', en: 'Favourites' },
  change: { no: 'Endre', sv: 'Ändra', en: 'Change' },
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
});
