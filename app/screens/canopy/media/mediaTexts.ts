import { buttonWords } from '../../../core/texts/buttonWords';
import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';
import { requestWords } from '../../../core/texts/requestWords';

export const mediaTexts = createTextWithBundle({
  title: { no: 'Aviser og lyd', sv: 'Tidningar och ljud', en: 'Papers and sound' },
  introduction: {
    no: 'Last ned før du reiser, så har du noe å lese og høre på også uten nett.',
    sv: 'Ladda ner innan du reser, så har du något att läsa och lyssna på även utan nät.',
    en: 'Download before you travel, and you have something to read and listen to without a network, too.',
  },
  downloaded: { no: 'Nedlastet', sv: 'Nedladdat', en: 'Downloaded' },
  nothing_there: {
    no: 'Det er ingenting å laste ned akkurat nå.',
    sv: 'Det finns inget att ladda ner just nu.',
    en: 'There is nothing to download just now.',
  },
  nothing_downloaded: {
    no: 'Du har ikke lastet ned noe ennå.',
    sv: 'Du har inte laddat ner något ännu.',
    en: 'You haven’t downloaded anything yet.',
  },
  download: { no: 'Last ned', sv: 'Ladda ner', en: 'Download' },
  cancel: buttonWords.cancel,
  downloading: {
    no: (title: string) => `Laster ned ${title}`,
    sv: (title: string) => `Laddar ner ${title}`,
    en: (title: string) => `Downloading ${title}`,
  },
  download_failed: {
    no: 'Nedlastingen stoppet. Sjekk at du er på nett og har plass på telefonen.',
    sv: 'Nedladdningen avbröts. Kontrollera att du är uppkopplad och har plats på telefonen.',
    en: 'The download stopped. Check that you are online and have room on your phone.',
  },
  read: { no: 'Les', sv: 'Läs', en: 'Read' },
  play: { no: 'Spill av', sv: 'Spela', en: 'Play' },
  delete: buttonWords.delete,
  file_is_gone: {
    no: 'Vi fikk ikke åpnet filen. Last den ned på nytt.',
    sv: 'Vi kunde inte öppna filen. Ladda ner den igen.',
    en: 'We couldn’t open the file. Download it again.',
  },
  stop: { no: 'Lukk spilleren', sv: 'Stäng spelaren', en: 'Close the player' },
  megabytes: {
    no: (size: string) => `${size}\u00a0MB`,
    sv: (size: string) => `${size}\u00a0MB`,
    en: (size: string) => `${size}\u00a0MB`,
  },
  download_failed_header: requestWords.something_went_wrong,
  list_not_loaded: { no: 'Vi kunne ikke laste inn', sv: 'Vi kunde inte ladda', en: "We couldn't load" },
  swipe_down: {
    no: 'Dra ned for å oppdatere siden.',
    sv: 'Dra ned för att uppdatera sidan.',
    en: 'Swipe down to refresh the page.',
  },
  to_update: { no: 'for å oppdatere siden.', sv: 'för att uppdatera sidan.', en: 'to refresh the page.' },
});
