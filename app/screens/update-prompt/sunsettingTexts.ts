import { createTextWithBundle } from '../../core/texts/createTextWithBundle';

export const sunsettingTexts = createTextWithBundle({
  tavo_can_update_header: {
    no: 'Tavo-appen kan oppdateres',
    sv: 'Tavo-appen kan uppdateras',
    en: 'An update is available for the Tavo app',
  },
  tavo_can_update_text: {
    no: 'Vi har laget en bedre utgave av appen. Oppdater den, så får du en bedre opplevelse.',
    sv: 'Vi har gjort en bättre version av appen. Uppdatera den för en bättre upplevelse.',
    en: 'We have launched an improved version of the app and it is now possible to update for a better experience.',
  },
  tavo_must_update_header: {
    no: 'Tavo-appen må oppdateres',
    sv: 'Tavo-appen måste uppdateras',
    en: 'The Tavo app needs updating',
  },
  tavo_must_update_text: {
    no: 'Vi har laget en bedre utgave. Oppdater appen for å bruke den videre.',
    sv: 'Vi har gjort en bättre version. Uppdatera appen för att fortsätta använda den.',
    en: 'We have launched an improved version and in order to continue using the app you must now update.',
  },
  update: { no: 'Oppdater', sv: 'Uppdatera', en: 'Update' },
});
