import { createTextWithBundle } from '../../core/texts/createTextWithBundle';

export const textInputFieldTexts = createTextWithBundle({
  hide_password_button: { no: 'Skjul', sv: 'Dölj', en: 'Hide' },
  show_password_button: { no: 'Vis', sv: 'Visa', en: 'Show' },
  optional: { no: 'frivillig', sv: 'valfritt', en: 'optional' },
});

export const inputFieldTexts = createTextWithBundle({
  clearInputFieldText: { no: 'Fjern tekst fra feltet', sv: 'Ta bort text från fältet', en: 'Clear input text' },
});

/** What is wrong with an entry, in the same words wherever it is typed. */
export const invalidEntryTexts = createTextWithBundle({
  email: {
    no: 'Skriv inn en gyldig e-postadresse.',
    sv: 'Ange en giltig e-postadress.',
    en: 'Enter a valid email.',
  },
  norwegian_number: {
    no: 'Mobilnummeret må bestå av åtte tall.',
    sv: 'Mobilnumret måste innehålla åtta siffror.',
    en: 'The mobile number must consist of eight digits.',
  },
  foreign_number: {
    no: 'Skriv inn et gyldig mobilnummer.',
    sv: 'Ange ett giltigt mobilnummer.',
    en: 'Enter a valid mobile number.',
  },
});

export const twoTabToggleTexts = createTextWithBundle({
  or: { no: 'eller', sv: 'eller', en: 'or' },
  selected: { no: 'valgt', sv: 'vald', en: 'selected' },
});
