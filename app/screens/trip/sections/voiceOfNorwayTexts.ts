import { buttonWords } from '../../../core/texts/buttonWords';
import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';

export const voiceOfNorwayTexts = createTextWithBundle({
  open_voice_of_norway_modal_button: {
    no: 'Lydguide for Bergensbanen',
    sv: 'Ljudguide för Bergensbanen',
    en: 'Bergen Line audio guide',
  },
  open_app: { no: 'Åpne eller last ned appen', sv: 'Öppna eller ladda ned appen', en: 'Open or download the app' },
  close_app: buttonWords.close,
  voice_of_norway_description: {
    no: 'Lydguiden din er nå tilgjengelig i "Voice of Norway"-appen.',
    sv: 'Din ljudguide är nu tillgänglig i appen "Voice of Norway".',
    en: 'Your audio guide is now available in the ‘Voice of Norway’ app.',
  },
});
