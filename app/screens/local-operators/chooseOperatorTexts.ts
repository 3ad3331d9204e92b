/*
 * Holds the texts for choosing a local operator in Norwegian, Swedish and English, looked up by
 * key through `createTextWithBundle`. The two button titles come from `buttonWords`, so a change
 * there shows up here too. The other entries carry their own three languages, which must be edited
 * together.
 */
import { buttonWords } from '../../core/texts/buttonWords';
import { createTextWithBundle } from '../../core/texts/createTextWithBundle';

export const chooseOperatorTexts = createTextWithBundle({
  something_went_wrong_operators: {
    no: 'Noe gikk galt ved søk etter tilgjengelige lokaloperatører.',
    sv: 'Något gick fel när vi letade efter tillgängliga lokala operatörer.',
    en: 'Something went wrong when searching for available local operators.',
  },
  edit_button_title: buttonWords.change,
  current_operator_accessibility: {
    no: 'Valgt operatør er',
    sv: 'Den valda operatören är',
    en: 'The selected operator is',
  },
  edit_operator_button_accessibility: {
    no: 'Endre lokaloperatørknapp',
    sv: 'Ändra lokal operatörknapp',
    en: 'Change local operator button',
  },
  confirm_button_title: buttonWords.confirm,
  choose_operator: {
    no: 'Velg kollektivselskap',
    sv: 'Välj kollektivtrafikföretag',
    en: 'Choose public transport company',
  },
});
