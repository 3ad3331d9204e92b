import { createTextWithBundle } from '../../core/texts/createTextWithBundle';

/** Error texts for invalid entries, the same in all forms. */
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
