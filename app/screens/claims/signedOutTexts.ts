import { createTextWithBundle } from '../../core/texts/createTextWithBundle';

/** For a claim whose sign-in has run out. */
export const signedOutTexts = createTextWithBundle({
  title: { no: 'Du er logget ut', sv: 'Du är utloggad', en: 'You’re logged out' },
  advice: {
    no: 'Logg inn og start saken på nytt.',
    sv: 'Logga in och börja om med ärendet.',
    en: 'Log in and start the claim again.',
  },
});
