import { createTextWithBundle } from '../../core/texts/createTextWithBundle';

/** For a purchase in which the login expired. */
export const signedOutTexts = createTextWithBundle({
  title: { no: 'Du er logget ut', sv: 'Du är utloggad', en: 'You’re logged out' },
  advice: {
    no: 'Logg inn og start kjøpet på nytt for å få billett.',
    sv: 'Logga in och börja om med köpet för att få en biljett.',
    en: 'Log in and start the purchase again to get a ticket.',
  },
});
