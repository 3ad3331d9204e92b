import { createTextWithBundle } from '../../core/texts/createTextWithBundle';

/** Texts for maps and media that couldn't be loaded. */
export const downloadFailureTexts = createTextWithBundle({
  no_internet: {
    no: 'Ingen internettforbindelse, viser kun nedlastet innhold.',
    sv: 'Ingen internetanslutning, visar endast nedladdat innehåll.',
    en: 'No internet connection, only showing downloaded content.',
  },
});
