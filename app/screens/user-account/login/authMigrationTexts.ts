import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';

export const authMigrationTexts = createTextWithBundle({
  header: { no: 'Logg inn på nytt', sv: 'Logga in igen', en: 'Please log in' },
  first_paragraph: {
    no: 'For å ta vare på vår informasjon om deg så bra som mulig har vi oppdatert våre systemer.',
    sv: 'För att ta hand om vår information om dig ännu bättre har vi uppdaterat våra system.',
    en: 'In order to take even better care of our information about you, we have updated our systems.',
  },
  second_paragraph: {
    no: 'Det eneste du trenger å gjøre er å logge inn på nytt.',
    sv: 'Allt du behöver göra är att logga in igen.',
    en: 'All you have to do is to log in again',
  },
  second_paragraph_with_email: {
    no: 'Det eneste du trenger å gjøre er å logge inn på nytt med e-postadressen',
    sv: 'Allt du behöver göra är att logga in igen med mejladressen',
    en: 'All you have to do is to log in again with the email address',
  },
  log_in_button: { no: 'Logg inn', sv: 'Logga in igen', en: 'Log in again' },
  later_button: { no: 'Ikke nå', sv: 'Inte nu', en: 'Not now' },
  no_access_button: {
    no: 'Jeg har ikke tilgang til e-postadressen',
    sv: 'Jag har inte tillgång till mejladressen',
    en: 'I do not have access to the email address',
  },
});
