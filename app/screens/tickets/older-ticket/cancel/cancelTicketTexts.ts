import { buttonWords } from '../../../../core/texts/buttonWords';
import { createTextWithBundle } from '../../../../core/texts/createTextWithBundle';
import { ticketWords } from '../../../../travel/trips/ticketWords';
import { refundWords } from '../../../compensation/refundWords';

export const cancelTicketTexts = createTextWithBundle({
  cancellation_default_ticket: ticketWords.ticket,
  cancellation_insurance: { no: 'Avbestillingsforsikring', sv: 'Avbokningsskydd', en: 'Cancellation insurance' },
  cancel_ticket_accounting_fee: { no: 'Gebyr', sv: 'Avgift', en: 'Fee' },
  cancel_ticket_accounting_sum: { no: 'Du får tilbake', sv: 'Du får tillbaka', en: 'Your refund' },
  cancel_ticket_button: { no: 'Avbestill billetten', sv: 'Avboka biljetten', en: 'Cancel ticket' },
  cancel_ticket_alert_title_on_success: {
    no: 'Billetten er avbestilt',
    sv: 'Biljetten är avbokad',
    en: 'Your ticket is cancelled',
  },
  cancel_ticket_alert_message_on_success: {
    no: 'Pengene du skal ha tilbake, kommer på samme måte som du betalte.',
    sv: 'Pengarna du ska få tillbaka kommer på samma sätt som du betalade.',
    en: 'Any money you are owed will be returned the way you paid.',
  },
  cancel_ticket_alert_title_on_error: {
    no: 'Billetten ble ikke avbestilt',
    sv: 'Biljetten blev inte avbokad',
    en: 'Your ticket was not cancelled',
  },
  cancel_ticket_alert_message_on_error: {
    no: 'Den gjelder fortsatt. Prøv igjen, eller kontakt kundeservice.',
    sv: 'Den gäller fortfarande. Försök igen eller kontakta kundservice.',
    en: 'It is still valid. Try again, or contact customer service.',
  },
  cancellation_unclear: {
    no: 'Vi vet ikke om billetten ble avbestilt',
    sv: 'Vi vet inte om biljetten blev avbokad',
    en: 'We don’t know whether your ticket was cancelled',
  },
  cancellation_unclear_advice: {
    no: 'Vi har ikke fått svar. Du trenger ikke avbestille på nytt: Vi sjekker til vi vet det.',
    sv: 'Vi har inte fått svar. Du behöver inte avboka igen: Vi kontrollerar tills vi vet det.',
    en: 'We haven’t had an answer. There’s no need to cancel again: we’ll check until we know.',
  },
  check_again: buttonWords.check_again,
  cancel_ticket_alert_dismiss: buttonWords.ok,
  refund_options_unavailable: {
    no: 'Vi får ikke hentet hva du får tilbake. Sjekk at du har nett, og prøv igjen.',
    sv: 'Vi kan inte hämta vad du får tillbaka. Kontrollera att du har nät och försök igen.',
    en: 'We can’t get your refund details. Check your connection and try again.',
  },
  ticket_link_refund_conditions: refundWords.refund_conditions,
  cancel_ticket_not_possible_header: {
    no: 'Billetten kan ikke avbestilles',
    sv: 'Biljetten kan inte avbokas',
    en: 'The ticket can’t be cancelled',
  },
  cancel_ticket_not_possible_body: {
    no: 'Den er kontrollert om bord.',
    sv: 'Den har kontrollerats ombord.',
    en: 'It has been checked on board.',
  },
  cancel_ticket_not_possible_contact: {
    no: 'Er det feil? Skriv til oss:',
    sv: 'Är det fel? Skriv till oss:',
    en: 'Is that wrong? Write to us:',
  },
});
