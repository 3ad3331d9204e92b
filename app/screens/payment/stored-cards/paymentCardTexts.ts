import { buttonWords } from '../../../core/texts/buttonWords';
import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';

export const paymentCardTexts = createTextWithBundle({
  error_adding_card: {
    no: 'Noe gikk galt og vi klarte ikke å legge til kortet ditt. Vennligst prøv igjen.',
    sv: 'Något gick fel och vi kunde därför inte lägga till ditt kort. Vänligen försök igen.',
    en: 'Something went wrong, and we could not store your card. Please try again.',
  },
  error_loading_cards: {
    no: 'En feil oppsto ved henting av dine betalingskort',
    sv: 'Ett fel uppstod när dina betalkort skulle hämtas',
    en: 'An error occurred while retrieving your cards',
  },
  cards_not_loaded: {
    no: 'Vi fikk ikke hentet kortene dine. Sjekk at du har nett.',
    sv: 'Vi kunde inte hämta dina kort. Kontrollera att du har nät.',
    en: 'We couldn’t get your cards. Check that you are online.',
  },
  error_deleting_card: {
    no: 'Vi fikk ikke slettet kortet. Prøv igjen.',
    sv: 'Vi kunde inte ta bort kortet. Försök igen.',
    en: 'We couldn’t delete the card. Try again.',
  },
  card_accessibility_hint: { no: 'som slutter på', sv: 'som slutar med', en: 'that ends with' },
  expires: { no: 'Utløper', sv: 'Går ut efter', en: 'Expires' },
  delete_card: { no: 'Slett kort', sv: 'Ta bort kort', en: 'Delete card' },
  delete_card_prompt: {
    no: 'Er du sikker på at du vil slette kortet?',
    sv: 'Är du säker på att du vill ta bort kortet?',
    en: 'Are you sure you want to delete the card?',
  },
  cancel: buttonWords.cancel,
});
