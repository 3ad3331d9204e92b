import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';

export const bottomLoginModalTexts = createTextWithBundle({
  title: {
    no: 'Logg inn for å fullføre kjøpet',
    sv: 'Logga in för att slutföra ditt köp',
    en: 'Log in to complete purchase',
  },
});
