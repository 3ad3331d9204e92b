import { createTextWithBundle } from '../../core/texts/createTextWithBundle';

/** For whoever was ordering or following a taxi when the sign-in ran out. */
export const signedOutTexts = createTextWithBundle({
  title: { no: 'Du er logget ut', sv: 'Du är utloggad', en: 'You’re logged out' },
  advice: {
    no: 'Logg inn for å bestille taxi eller se bestillingen din.',
    sv: 'Logga in för att beställa taxi eller se din beställning.',
    en: 'Log in to order a taxi or see your order.',
  },
});
