import { buttonWords } from '../../../core/texts/buttonWords';
import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';

export const ladderfareTexts = createTextWithBundle({
  no_ladderfare_on_lowfare_title: {
    no: 'Lavpris gir ikke Stepfare-rabatt',
    sv: 'Lågpris ger ingen Stepfare-rabatt',
    en: 'Low fares give no Stepfare discount',
  },
  no_ladderfare_on_lowfare_text: {
    no: 'Reisen teller heller ikke med i Stepfare-perioden din. Velg en fleksibel billett hvis du vil ha rabatten.',
    sv: 'Resan räknas inte heller med i din Stepfare-period. Välj en flexibel biljett om du vill ha rabatten.',
    en: 'Nor does the journey count towards your Stepfare period. Choose a flexible ticket to get the discount.',
  },
  no_ladderfare_on_lowfare_checkbox: { no: 'Ikke vis igjen', sv: 'Visa inte igen', en: "Don't show again" },
  no_ladderfare_on_non_flex_title: {
    no: 'Denne billetten gir ikke Stepfare-rabatt',
    sv: 'Den här biljetten ger ingen Stepfare-rabatt',
    en: 'This ticket gives no Stepfare discount',
  },
  no_ladderfare_on_non_flex_text: {
    no: 'Velg en mer fleksibel billett hvis du vil ha rabatten.',
    sv: 'Välj en mer flexibel biljett om du vill ha rabatten.',
    en: 'Choose a more flexible ticket if you want the discount.',
  },
  no_ladderfare_on_non_flex_checkbox: {
    no: 'Ikke vis dette igjen',
    sv: 'Visa inte detta igen',
    en: "Don't show this again",
  },
  cancel: buttonWords.cancel,
  continue: buttonWords.continue,
});
