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
  start_unclear: {
    no: 'Vi vet ikke om betalingen kom i gang',
    sv: 'Vi vet inte om betalningen kom igång',
    en: 'We don’t know whether the payment started',
  },
  earlier_open_header: {
    no: 'Du har allerede begynt på en bestilling',
    sv: 'Du har redan påbörjat en beställning',
    en: 'You have already begun an order',
  },
  earlier_open_body: {
    no: 'Betal eller avbryt den i Vipps før du bestiller en ny.',
    sv: 'Betala eller avbryt den i Vipps innan du beställer en ny.',
    en: 'Pay for it or cancel it in Vipps before you order another one.',
  },
  earlier_open_button: { no: 'Gå til betalingen', sv: 'Gå till betalningen', en: 'Go to the payment' },
  earlier_paid_header: {
    no: 'Du har allerede bestilt en taxi',
    sv: 'Du har redan beställt en taxi',
    en: 'You have already ordered a taxi',
  },
  earlier_paid_body: {
    no: 'Vil du ha en til, kan du lukke dette og betale.',
    sv: 'Vill du ha en till kan du stänga detta och betala.',
    en: 'If you want another one, close this and pay.',
  },
  earlier_paid_button: { no: 'Se bestillingen', sv: 'Se beställningen', en: 'See the order' },
  pay_with_vipps: { no: 'Betal med Vipps', sv: 'Betala med Vipps', en: 'Pay with Vipps' },
  taxi_is_ordered: { no: 'Taxien er bestilt', sv: 'Taxin är beställd', en: 'Your taxi is ordered' },
});
