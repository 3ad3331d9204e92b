import { buttonWords } from '../../../core/texts/buttonWords';
import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';

export const taxiPaymentTexts = createTextWithBundle({
  unknown_header: {
    no: 'Vi vet ikke om taxien ble bestilt.',
    sv: 'Vi vet inte om taxin blev beställd.',
    en: 'We don’t know whether the taxi was ordered.',
  },
  unknown_body: {
    no: 'Sjekk at du har nett. Vent med å bestille en ny til du har fått svar.',
    sv: 'Kontrollera att du har nät. Vänta med att beställa en ny tills du har fått svar.',
    en: 'Check that you are online. Wait for an answer before you order another one.',
  },
  check_again: buttonWords.check_again,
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
  earlier_paid_button: { no: 'Se bestillingen', sv: 'Se beställningen', en: 'See your order' },
  taxi_is_ordered: { no: 'Taxien er bestilt', sv: 'Taxin är beställd', en: 'Your taxi is ordered' },
  vipps: { no: 'ring oss', sv: 'ring oss', en: 'call us' },
  performing_vipps_payment: {
    no: 'Fullfør betalingen i Vipps',
    sv: 'Slutför betalningen i Vipps',
    en: 'Complete the payment in Vipps',
  },
  go_to_vipps_app: { no: 'Gå til Vipps', sv: 'Gå till Vipps', en: 'Go to Vipps' },
  paymentErrorHeader: { no: 'Betalingen feilet', sv: 'Betalningen misslyckades', en: 'The payment failed' },
  paymentCancelledHeader: { no: 'Betalingen ble avbrutt', sv: 'Betalningen avbröts', en: 'Payment was cancelled' },
  paymentErrorBody: {
    no: 'Ingen taxi er bestilt. Lurer du på noe om betalingen, kan du ',
    sv: 'Ingen taxi är beställd. Undrar du något om betalningen kan du ',
    en: 'No taxi is ordered. If you wonder about the payment, you can ',
  },
  vipps_payment_error_cancel_button_text: { no: 'Nytt søk', sv: 'Ny sökning', en: 'New search' },
  could_not_accept_trip_body_two: { no: 'Du kan ringe ', sv: 'Du kan ringa ', en: 'You can call ' },
  could_not_accept_trip_body_three: {
    no: 'Eller prøv et annet selskap.',
    sv: 'Eller prova ett annat bolag.',
    en: 'Or try another company.',
  },
  could_not_accept_trip_button_text: {
    no: 'Gå til hjemskjermen',
    sv: 'Gå till hemskärmen',
    en: 'Go to the home screen',
  },
  at_with_space: { no: ' på ', sv: ' på ', en: ' at ' },
  offer_timed_out_text: {
    no: 'Prisen var for gammel. Søk på nytt for å få en ny.',
    sv: 'Priset var för gammalt. Sök på nytt för att få ett nytt.',
    en: 'The price was too old. Search again to get a new one.',
  },
  see_summary_of_order: { no: 'Se bestillingen', sv: 'Se beställningen', en: 'See your order' },
  success_vipps_payment_body_terms_and_conditions: {
    no: 'Vilkår for taxi',
    sv: 'Villkor för taxi',
    en: 'Conditions for taxis',
  },
});
