import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';

export const taxiPaymentTexts = createTextWithBundle({
  unknown_header: {
    no: 'Vi vet ikke om taxien ble bestilt.',
    sv: 'Vi vet inte om taxin blev beställd.',
    en: 'We don’t know whether the taxi was ordered.',
  },
  unknown_body: {
    no: 'Sjekk at du er på nett. Vent med å bestille en ny til du har fått svar.',
    sv: 'Kontrollera att du är uppkopplad. Vänta med att beställa en ny tills du har fått svar.',
    en: 'Check that you are online. Wait for an answer before you order another one.',
  },
  check_again: { no: 'Sjekk igjen', sv: 'Kontrollera igen', en: 'Check again' },
  pay_with_vipps: { no: 'Betal med Vipps', sv: 'Betala med Vipps', en: 'Pay with Vipps' },
});
