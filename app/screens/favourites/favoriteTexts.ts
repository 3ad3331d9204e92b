import { buttonWords } from '../../core/texts/buttonWords';
import { createTextWithBundle } from '../../core/texts/createTextWithBundle';
import { featureWords } from '../../core/texts/featureWords';
import { modeWords } from '../../travel/legs/modeWords';

const { edit_layout } = buttonWords;

export const favoriteTexts = createTextWithBundle({
  title_bar: featureWords.favourites,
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
  favorites_are_not_visible: {
    no: `Favoritter er skjult på hjemskjermen. Trykk «${edit_layout.no}» nederst der for å vise dem.`,
    sv: `Favoriter är dolda på hemskärmen. Tryck på ”${edit_layout.sv}” längst ner där för att visa dem.`,
    en: `Favourites are hidden on the home screen. Press “${edit_layout.en}” at its bottom to show them.`,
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
  log_in: buttonWords.log_in,
  delete: buttonWords.delete,
  cancel: buttonWords.cancel,
  delete_favorite: { no: 'Slette favoritten?', sv: 'Ta bort favoriten?', en: 'Delete this favourite?' },
  delete_favorite_text: {
    no: 'Du kan legge den til igjen når du vil.',
    sv: 'Du kan lägga till den igen när du vill.',
    en: 'You can add it again whenever you like.',
  },
  train: modeWords.TRAIN,
  bus: modeWords.BUS,
  choose_two_stations: {
    no: 'Velg to forskjellige stasjoner.',
    sv: 'Välj två olika stationer.',
    en: 'Choose two different stations.',
  },
});
