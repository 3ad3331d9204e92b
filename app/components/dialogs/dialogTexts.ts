import { buttonWords } from '../../core/texts/buttonWords';
import { createTextWithBundle } from '../../core/texts/createTextWithBundle';

export const dialogBoxTexts = createTextWithBundle({ close_modal: buttonWords.close });

export const drawerHandleTexts = createTextWithBundle({
  close_modal: { no: 'Lukk skuff', sv: 'Stäng låda', en: 'Close drawer' },
});
