import { buttonWords } from '../../../core/texts/buttonWords';
import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';

/** Texts for the buttons on a period's card: moving the period to this phone and buying the next ticket. */
export const stepfareCardActionTexts = createTextWithBundle({
  // The next ticket
  buy_next_ticket: { no: 'Kjøp neste billett', sv: 'Köp nästa biljett', en: 'Buy the next ticket' },
  continue: buttonWords.continue,
  next_departure: { no: 'Neste avgang', sv: 'Nästa avgång', en: 'Next departure' },
  error_message: {
    no: 'Vi fant ingen billett til neste avgang. Prøv igjen, eller søk etter reisen.',
    sv: 'Vi hittade ingen biljett till nästa avgång. Försök igen eller sök efter resan.',
    en: 'We found no ticket for the next departure. Try again, or search for the journey.',
  },
  no_network: {
    no: 'Vi fikk ikke bestilt billetten. Sjekk at du har nett, og prøv igjen.',
    sv: 'Vi kunde inte beställa biljetten. Kontrollera att du har nät och försök igen.',
    en: 'We could not order the ticket. Check that you are online, and try again.',
  },
  quick_buy_alert_title: {
    no: 'Vil du at vi velger retning for deg?',
    sv: 'Vill du att vi väljer riktning åt dig?',
    en: 'Shall we choose the direction for you?',
  },
  quick_buy_alert_message: {
    no: 'Med tilgang til posisjonen din ser vi hvilken stasjon du er på.',
    sv: 'Med tillgång till din position ser vi vilken station du är på.',
    en: 'With access to your location we see which station you are at.',
  },
  settings: buttonWords.settings,
  settings_later: buttonWords.later,
});
