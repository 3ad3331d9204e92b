import { createTextWithBundle } from '../../core/texts/createTextWithBundle';

export const layoutTexts = createTextWithBundle({
  go_back: { no: 'tilbake', sv: 'tillbaka', en: 'back' },
  nothing_to_show: {
    no: 'Det er ingenting å vise her',
    sv: 'Det finns inget att visa här',
    en: 'There is nothing to show here',
  },
  file_is_coming: { no: 'Laster ned filen', sv: 'Laddar ner filen', en: 'Downloading the file' },
  files_not_allowed: {
    no: 'Filen kan ikke lastes ned før appen får lov til å lagre filer.',
    sv: 'Filen kan inte laddas ner förrän appen får spara filer.',
    en: 'The file can’t be downloaded until the app is allowed to save files.',
  },
});
