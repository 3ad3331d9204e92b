import { createTextWithBundle } from '../../core/texts/createTextWithBundle';

export const textInputFieldTexts = createTextWithBundle({
  hide_password_button: { no: 'Skjul', sv: 'Dölj', en: 'Hide' },
  show_password_button: { no: 'Vis', sv: 'Visa', en: 'Show' },
  optional: { no: 'frivillig', sv: 'valfritt', en: 'optional' },
});

export const inputFieldTexts = createTextWithBundle({
  clearInputFieldText: { no: 'Fjern tekst fra feltet', sv: 'Ta bort text från fältet', en: 'Clear input text' },
});

export const twoTabToggleTexts = createTextWithBundle({
  or: { no: 'eller', sv: 'eller', en: 'or' },
  selected: { no: 'valgt', sv: 'vald', en: 'selected' },
});
