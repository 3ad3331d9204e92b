import { buttonWords } from '../../../core/texts/buttonWords';
import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';

export const platformMarkingPopupTexts = createTextWithBundle({
  popup_heading: {
    no: 'Lurer du på hvor du bør stå på plattformen?',
    sv: 'Undrar du var på perrongen du ska stå?',
    en: 'Do you want to know where to board your train?',
  },
  popup_text: {
    no: 'Dette vises i appen et par timer før avgang for de fleste stasjoner på Bergensbanen. Slik finner du raskeste veien til setet ditt.',
    sv: 'Detta visas i appen ett par timmar innan avgång för de flesta stationerna på Bergensbanen. Då hittar du snabbaste vägen till ditt säte.',
    en: 'Find the fastest way to your seat by waiting in the correct sector on the platform. Platform info is available a couple of hours before departure for most stations on the Bergen Line.',
  },
  yes_show_me: { no: 'Ja, vis meg!', sv: 'Ja, visa mig!', en: 'Yes, show me!' },
  later: buttonWords.later,
});
