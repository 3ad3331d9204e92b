import { buttonWords } from '../../core/texts/buttonWords';
import { createTextWithBundle } from '../../core/texts/createTextWithBundle';

export const commonButtonTexts = createTextWithBundle({
  text_button_default_text: { no: 'Endre', sv: 'Ändra', en: 'Edit' },
  close_button: buttonWords.close,
  back_button: buttonWords.back,
  add_button: buttonWords.add,
  expand_button_more: { no: 'Mer info', sv: 'Mer info', en: 'More info' },
  expand_button_less: { no: 'Mindre info', sv: 'Mindre info', en: 'Less info' },
  switch_direction: { no: 'Bytt retning på søk', sv: 'Byt riktning för sökning', en: 'Swap direction on search' },
  outward_journey: { no: 'Utreise', sv: 'Utresa', en: 'Outward journey' },
  return_journey: { no: 'Returreise', sv: 'Återresa', en: 'Return journey' },
  try_again: { no: 'Prøv igjen', sv: 'Försök igen', en: 'Try again' },
  go_back: buttonWords.go_back,
});
