import { createTextWithBundle } from '../texts/createTextWithBundle';

export const remoteDataTexts = createTextWithBundle({
  something_went_wrong: {
    no: 'Noe gikk dessverre feil. Prøv igjen.',
    sv: 'Något gick tyvärr fel. Försök igen.',
    en: 'Something went wrong. Try again. ',
  },
});
