import { createTextWithBundle } from '../core/texts/createTextWithBundle';

export const screenLoaderTexts = createTextWithBundle({
  failed: { no: 'Vi fikk ikke åpnet denne siden', sv: 'Vi kunde inte öppna sidan', en: 'We couldn’t open this page' },
  what_to_do: {
    no: 'Sjekk at du har nett, og prøv igjen.',
    sv: 'Kontrollera att du har nät och försök igen.',
    en: 'Check that you are online, and try again.',
  },
});
