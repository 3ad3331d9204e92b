import { createTextWithBundle } from '../../core/texts/createTextWithBundle';

/** For content that comes over the network and may stay away. */
export const downloadFailureTexts = createTextWithBundle({
  no_internet: {
    no: 'Ingen internettforbindelse, viser kun nedlastet innhold.',
    sv: 'Ingen internetanslutning, visar endast nedladdat innehåll.',
    en: 'No internet connection, only showing downloaded content.',
  },
});
