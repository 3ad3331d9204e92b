import { buttonWords } from '../../../core/texts/buttonWords';
import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';
import { requestWords } from '../../../core/texts/requestWords';
import { buildSettings } from '../../../platform/buildSettings';
import { ticketWords } from '../../../travel/trips/ticketWords';
import { refundWords } from '../refundWords';

const website = buildSettings.TAVO_NO_URL;

export const cancelTripTexts = createTextWithBundle({
  cancel: ticketWords.cancel,
  contact_customer_service_to_cancel: {
    no: 'Reisen kan ikke avbestilles i appen',
    sv: 'Resan kan inte avbokas i appen',
    en: 'This trip can’t be cancelled in the app',
  },
  not_possible_to_cancel_your_trip: {
    no: 'Billettypen avgjør om du får penger tilbake. Har du spørsmål, kontakt ',
    sv: 'Biljettypen avgör om du får pengar tillbaka. Har du frågor, kontakta ',
    en: 'The type of ticket decides whether you get money back. If you have questions, contact ',
  },
  cancelled_together: {
    no: 'Disse ble kjøpt sammen, og avbestilles sammen:',
    sv: 'De här köptes tillsammans och avbokas tillsammans:',
    en: 'These were bought together, and are cancelled together:',
  },
  customer_service: { no: 'kundeservice', sv: 'kundservice', en: 'customer service' },
  ticket_refund_conditions_url_norway: {
    no: `${website}/refusjon`,
    sv: `${website}/sv/refusjon`,
    en: `${website}/en/refund`,
  },
  ticket_refund_conditions_url_sweden: {
    no: `${website}/sverige/refusjon`,
    sv: `${website}/sverige/aterbetalning`,
    en: `${website}/sverige/en/refund`,
  },
  ticket_refund_conditions: refundWords.refund_conditions,
  refund_options_unavailable: {
    no: 'Vi får ikke hentet hva du får tilbake',
    sv: 'Vi kan inte hämta vad du får tillbaka',
    en: 'We can’t get your refund details',
  },
  refund_options_unavailable_advice: requestWords.check_network,
  you_paid: { no: 'Du betalte', sv: 'Du betalade', en: 'You paid' },
  we_keep: { no: 'Dette refunderes ikke', sv: 'Detta återbetalas inte', en: 'Not refunded' },
  your_total_refund: { no: 'Du får tilbake', sv: 'Du får tillbaka', en: 'Your refund' },
  only_cancel_certain_parts: {
    no: 'Bare deler av bestillingen kan avbestilles.',
    sv: 'Bara delar av beställningen kan avbokas.',
    en: 'Only parts of the order can be cancelled.',
  },
  close_button: { no: 'Nei, behold', sv: 'Nej, behåll', en: 'No, keep it' },
  cancelling_trip: { no: 'Vi avbestiller reisen …', sv: 'Vi avbokar resan …', en: 'Cancelling your trip …' },
  refund_is_on_its_way: {
    no: 'Pengene du skal ha tilbake, kommer på samme måte som du betalte.',
    sv: 'Pengarna du ska få tillbaka kommer på samma sätt som du betalade.',
    en: 'Any money you are owed will be returned the way you paid.',
  },
  cancellation_problem_occurred: {
    no: 'Billetten gjelder fortsatt. Prøv igjen fra reisen din, eller kontakt ',
    sv: 'Biljetten gäller fortfarande. Försök igen från din resa, eller kontakta ',
    en: 'Your ticket is still valid. Try again from your trip, or contact ',
  },
  cancellation_unclear: {
    no: 'Vi vet ikke om reisen ble avbestilt',
    sv: 'Vi vet inte om resan blev avbokad',
    en: 'We don’t know whether your trip was cancelled',
  },
  cancellation_unclear_advice: {
    no: 'Vi har ikke fått svar. Du trenger ikke avbestille på nytt: Vi sjekker til vi vet det.',
    sv: 'Vi har inte fått svar. Du behöver inte avboka igen: Vi kontrollerar tills vi vet det.',
    en: 'We haven’t had an answer. There’s no need to cancel again: we’ll check until we know.',
  },
  check_again: buttonWords.check_again,
  go_to_overview: { no: 'Gå til mine reiser', sv: 'Gå till mina resor', en: 'Go to my trips' },
  confirm_validation_ticket_heading: {
    no: 'Billetten er kontrollert',
    sv: 'Biljetten är kontrollerad',
    en: 'Scanned ticket',
  },
  confirm_validation_ticket_text: {
    no: 'Den kan ikke lenger avbestilles.',
    sv: 'Biljetten kan inte längre avbeställas',
    en: 'It can no longer be cancelled.',
  },
});
