import { isAndroid } from '../device/device';
import { buttonWords } from '../texts/buttonWords';
import { createTextWithBundle } from '../texts/createTextWithBundle';

export const vippsTexts = createTextWithBundle({
  unable_to_parse_callback: {
    no: 'Klarte ikke å tolke responsen fra Vipps da den mangler nødvendig informasjon',
    sv: 'Kunde inte tolka svaret från Vipps eftersom det saknas nödvändig information',
    en: 'Failed to interpret the response from Vipps as it lacks the required information',
  },
  cancelled_by_user: { no: 'Betalingen ble avbrutt', sv: 'Betalningen avbröts', en: 'Payment was cancelled' },
  general_error: {
    no: 'Betalingen feilet grunnet følgende feilkode fra Vipps:',
    sv: 'Betalningen misslyckades på grund av följande felkod från Vipps:',
    en: 'Payment failed due to the following error code from Vipps:',
  },
  show_in_app_store: isAndroid()
    ? {
        no: 'Vipps er ikke installert. Vil du åpne Google Play for å installere?',
        sv: 'Vipps har inte installerats. Vill du öppna Google Play för att installera?',
        en: "Vipps isn't installed. Do you want to open Google Play to install it?",
      }
    : {
        no: 'Vipps er ikke installert. Vil du åpne App Store for å installere?',
        sv: 'Vipps har inte installerats. Vill du öppna App Store för att installera?',
        en: "Vipps isn't installed. Do you want to open App Store to install it?",
      },
  yes: buttonWords.yes,
  no: buttonWords.no,
});
