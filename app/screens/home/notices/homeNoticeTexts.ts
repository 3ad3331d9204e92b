import { buttonWords } from '../../../core/texts/buttonWords';
import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';
import { locationSettingsWords } from '../../../travel/places/position/locationSettingsWords';

export const homeNoticeTexts = createTextWithBundle({
  activate_location_header: { no: 'Bruk posisjonen din', sv: 'Använd din position', en: 'Use your location' },
  activate_location_text: {
    no: 'Da foreslår vi reiser fra der du er.',
    sv: 'Då föreslår vi resor från där du är.',
    en: 'We can then suggest journeys from where you are.',
  },
  activate_location: { no: 'Slå på posisjon', sv: 'Slå på position', en: 'Turn on location' },
  ...locationSettingsWords,
  approve_position_for_device: {
    no: 'Gi appen tilgang til posisjonen din i telefonens innstillinger.',
    sv: 'Ge appen tillgång till din position i telefonens inställningar.',
    en: 'Allow the app to use your location in the phone’s settings.',
  },

  train_table_changes: { no: 'Nye togtider', sv: 'Nya tågtider', en: 'New train times' },
  train_table_changes_info: {
    no: 'Rutetabellen er endret. Sjekk når toget ditt går.',
    sv: 'Tidtabellen har ändrats. Kontrollera när ditt tåg går.',
    en: 'The timetable has changed. Check when your train leaves.',
  },
  remove: buttonWords.remove,
  read_more: buttonWords.read_more,
  favorite_log_in_modal: {
    no: 'Logg inn for å lagre favoritter',
    sv: 'Logga in för att spara favoriter',
    en: 'Log in to save favourites',
  },
  my_places_log_in_modal: {
    no: 'Logg inn for å lagre steder',
    sv: 'Logga in för att spara platser',
    en: 'Log in to save places',
  },
});
