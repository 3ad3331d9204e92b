import { buttonWords } from '../../core/texts/buttonWords';
import { createTextWithBundle } from '../../core/texts/createTextWithBundle';
import { myPlacesWords } from '../../travel/places/myPlacesWords';

const { edit_layout } = buttonWords;

export const myPlacesTexts = createTextWithBundle({
  signed_out: {
    no: 'Du er logget ut. Logg inn for å se stedene dine',
    sv: 'Du är utloggad. Logga in för att se dina platser',
    en: 'You’re logged out. Log in to see your places',
  },
  add_place: { no: 'Legg til nytt sted', sv: 'Lägg till ny plats', en: 'Add new place' },
  change: buttonWords.change,
  change_accessibility: { no: 'Endre sted', sv: 'Ändra plats', en: 'Change place' },
  add: buttonWords.add,
  delete: buttonWords.delete,
  delete_accessibility: { no: 'Slett sted', sv: 'Ta bort plats', en: 'Delete place' },
  my_places: myPlacesWords.my_places,
  my_place: { no: 'Lagret sted', sv: 'Sparad plats', en: 'Saved place' },
  search_for_place: { no: 'Søk opp sted', sv: 'Sök på plats', en: 'Search for place' },
  save: buttonWords.save,
  choose_from_list: {
    no: 'Søk, og velg stedet i listen.',
    sv: 'Sök och välj platsen i listan.',
    en: 'Search, and choose the place in the list.',
  },
  name_for_place: {
    no: 'Lag eget kallenavn (valgfritt)',
    sv: 'Skapa ditt eget smeknamn (valfritt)',
    en: 'Set custom name (optional)',
  },
  cancel: buttonWords.cancel,
  delete_place: { no: 'Slett sted', sv: 'Ta bort plats', en: 'Delete place' },
  delete_place_text: {
    no: (title: string) => `Er du sikker på at du vil slette ${title}?`,
    sv: (title: string) => `Är du säker på att du vill ta bort ${title}?`,
    en: (title: string) => `Are you sure you want to delete ${title}?`,
  },
  changed_place_confirmation: {
    no: (title: string) => `Endret ${title}`,
    sv: (title: string) => `Ändrat ${title}`,
    en: (title: string) => `Changed ${title}`,
  },
  added_place_confirmation: {
    no: (title: string) => `La til ${title}`,
    sv: (title: string) => `Lade till ${title}`,
    en: (title: string) => `Added ${title}`,
  },
  deleted_place_confirmation: {
    no: (title: string) => `Slettet ${title}`,
    sv: (title: string) => `Borttagen ${title}`,
    en: (title: string) => `Deleted ${title}`,
  },
  change_error_occured: {
    no: (title: string) => `Det oppstod en feil ved endring av ${title}. Vennligst prøv igjen`,
    sv: (title: string) => `Ett fel uppstod vid ändring av ${title}. Vänligen försök igen`,
    en: (title: string) => `An error occured while changing ${title}. Please try again.`,
  },
  add_error_occured: {
    no: (title: string) => `Det oppstod en feil ved lagring av ${title}. Vennligst prøv igjen`,
    sv: (title: string) => `Ett fel uppstod vid lagring av ${title}. Vänligen försök igen`,
    en: (title: string) => `An error occured while storing ${title}. Please try again.`,
  },
  delete_error_occured: {
    no: (title: string) => `Kunne ikke slette ${title}. Vennligst prøv igjen`,
    sv: (title: string) => `Det gick inte att ta bort ${title}. Vänligen försök igen`,
    en: (title: string) => `Could not delete ${title}. Please try again.`,
  },
  error_loading_my_places: {
    no: 'Vi klarer ikke å vise stedene dine nå på grunn av en midlertidig feil hos oss. Prøv igjen senere.',
    sv: 'Vi kan inte visa dina platser just nu på grund av ett tillfälligt fel från vår sida. Försök igen senare.',
    en: 'We are unable to show your places now due to an error on our part. Try again later.',
  },
  no_network: myPlacesWords.not_loaded,
  my_places_not_visible_on_homescreen: {
    no: `Mine steder er ikke synlig på din hjemskjerm. Du kan skru det på igjen under “${edit_layout.no}” nederst på hjemskjermen.`,
    sv: `Du har stängt av visningen av Mina platser. Du kan sätta på den under “${edit_layout.sv}” på botten av din hemskärm.`,
    en: `My places are not visible on your home screen. You can turn it on again under “${edit_layout.en}” at the bottom of the home screen.`,
  },
  press_to_add: { no: 'Trykk for å legge til', sv: 'Tryck för att lägga till', en: 'Tap to add' },
  add_place_accessibility: {
    no: (title: string) => `Legg til ${title}`,
    sv: (title: string) => `Lägg till ${title}`,
    en: (title: string) => `Add ${title}`,
  },
});
