import { createTextWithBundle } from '../../core/texts/createTextWithBundle';

/** For content that comes over the network and may stay away. */
export const downloadFailureTexts = createTextWithBundle({
  download_failed_header: { no: 'Noe gikk galt', sv: 'Något gick fel', en: 'Something went wrong' },
  download_failed: { no: 'Vi kunne ikke laste inn', sv: 'Vi kunde inte ladda', en: "We couldn't load" },
  swipe_down: {
    no: 'Dra ned for å oppdatere siden.',
    sv: 'Dra ned för att uppdatera sidan.',
    en: 'Swipe down to refresh the page.',
  },
  to_update: { no: 'for å oppdatere siden.', sv: 'för att uppdatera sidan.', en: 'to refresh the page.' },
  no_internet: {
    no: 'Ingen internettforbindelse, viser kun nedlastet innhold.',
    sv: 'Ingen internetanslutning, visar endast nedladdat innehåll.',
    en: 'No internet connection, only showing downloaded content.',
  },
});
