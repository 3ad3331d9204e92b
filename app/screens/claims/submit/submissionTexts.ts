import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';

export const submissionTexts = createTextWithBundle({
  something_wrong: {
    no: 'Noe gikk galt da saken skulle sendes inn. Prøv igjen, eller kontakt kundeservice.',
    sv: 'Något gick fel när ärendet skulle skickas in. Försök igen eller kontakta kundservice.',
    en: 'Something went wrong with the submission of the application. Try again or contact customer service.',
  },
  case_exists: {
    no: 'Det ser ut til at det allerede er opprettet en sak for denne reisen.',
    sv: 'Det verkar som att det redan har skapats ett ärende för den här resan.',
    en: 'It seems that a case has already been created for this journey.',
  },
  please_wait: {
    no: 'Vent litt mens vi sender inn saken din',
    sv: 'Vänta lite medan vi skickar in ditt ärende',
    en: 'Please wait while we submit your application',
  },
});
