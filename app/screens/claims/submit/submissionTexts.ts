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
  not_known: {
    no: 'Vi vet ikke om saken kom fram',
    sv: 'Vi vet inte om ärendet kom fram',
    en: 'We don’t know whether your application arrived',
  },
  not_known_advice: {
    no: 'Du får en e-post når vi har mottatt den. Kommer det ingen, kan du sende inn saken på nytt.',
    sv: 'Du får ett e-postmeddelande när vi har tagit emot det. Kommer det inget kan du skicka in ärendet igen.',
    en: 'You will receive an email once we have it. If none comes, you can submit the application again.',
  },
  please_wait: {
    no: 'Vent litt mens vi sender inn saken din',
    sv: 'Vänta lite medan vi skickar in ditt ärende',
    en: 'Please wait while we submit your application',
  },
  application_sent: { no: 'Saken er sendt inn!', sv: 'Ärendet har skickats in!', en: 'The application has been sent!' },
  your_case_number: { no: 'Saksnummeret ditt er', sv: 'Ditt ärendenummer är', en: 'Your case number is' },
  explanation: {
    no: 'Du får en e-post som bekrefter at vi har mottatt saken. Vi behandler den så snart vi kan. Du får svar fra oss enten du har krav på kompensasjon eller ikke.',
    sv: 'Du får ett e-postmeddelande som bekräftar att vi har tagit emot ärendet. Vi behandlar det så snart vi kan. Du får svar från oss oavsett om du har rätt till ersättning eller inte.',
    en: 'You will receive an email confirming receipt of your claim. We will process your claim as soon as possible. You will receive a response from us regardless of whether you are entitled to compensation or not.',
  },
  done: { no: 'Ferdig', sv: 'Klar', en: 'Finish' },
});
