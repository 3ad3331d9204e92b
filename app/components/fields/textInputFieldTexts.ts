import { createTextWithBundle } from '../../core/texts/createTextWithBundle';

export const textInputFieldTexts = createTextWithBundle({
  hide_password_button: { no: 'Skjul', sv: 'Dölj', en: 'Hide' },
  show_password_button: { no: 'Vis', sv: 'Visa', en: 'Show' },
  optional: { no: 'frivillig', sv: 'valfritt', en: 'optional' },
});
