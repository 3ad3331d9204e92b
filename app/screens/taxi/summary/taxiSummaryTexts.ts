import { buttonWords } from '../../../core/texts/buttonWords';
import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';
import { requestWords } from '../../../core/texts/requestWords';
import { ticketWords } from '../../../travel/trips/ticketWords';
import { getPrice, maxPrice } from '../taxiTexts';

export const taxiSummaryTexts = createTextWithBundle({
  max_price_details_screen: maxPrice,
  time_of_travel_accessibility: { no: 'Hentetid: ', sv: 'Hämtningstid: ', en: 'Pickup time: ' },
  taxi_with: { no: 'Taxi med', sv: 'Taxi med', en: 'Taxi with' },
  taxi_from: { no: 'Taxi fra', sv: 'Taxi från', en: 'Taxi from' },
  payment_has_been_transfered: {
    no: 'Betalingen er overført til selskapet.',
    sv: 'Betalningen är överförd till bolaget.',
    en: 'The payment has been transferred to the company.',
  },
  cancelled: ticketWords.cancelled,
  reservation_is_cancelled: {
    no: 'Reservasjonen av beløpet er opphevet.',
    sv: 'Reservationen av beloppet är hävd.',
    en: 'The amount is no longer reserved.',
  },
  no_show_tax_: { no: 'Gebyr for ikke å møte opp', sv: 'Avgift för utebliven resenär', en: 'Fee for not turning up' },
  resend_receipt: { no: 'Send kvittering på nytt', sv: 'Skicka kvitto igen', en: 'Send the receipt again' },
  resend_receipt_description: {
    no: 'Vil du få kvitteringen på e-post en gang til?',
    sv: 'Vill du få kvittot via e-post en gång till?',
    en: 'Do you want to get the receipt by email once more?',
  },
  agree_button: buttonWords.yes,
  disagree_button: buttonWords.no,
  cancel_or_edit_departure: { no: 'Avbestill eller endre', sv: 'Avboka eller ändra', en: 'Cancel or change' },
  cancel_trip_modal_header: { no: 'Avbestille', sv: 'Avboka', en: 'Cancelling' },
  cancel_trip_modal_info: {
    no: 'Du kan avbestille gratis til en bil er på vei.',
    sv: 'Du kan avboka gratis tills en bil är på väg.',
    en: 'You can cancel free of charge until a car is on its way.',
  },
  change_pickuptime_header: { no: 'Endre hentetid', sv: 'Ändra hämtningstid', en: 'Changing the pickup time' },
  change_pickuptime_info: {
    no: 'Avbestill turen, og bestill en ny til riktig tid.',
    sv: 'Avboka resan och beställ en ny till rätt tid.',
    en: 'Cancel the ride, and order a new one for the right time.',
  },
  cancellationTripButton: { no: 'Avbestill turen', sv: 'Avboka resan', en: 'Cancel the ride' },
  cancellation_trip_button_accessibility: {
    no: 'Avbestill turen med taxi',
    sv: 'Avboka resan med taxi',
    en: 'Cancel the ride by taxi',
  },
  cancel_trip_dialogbox_header: {
    no: 'Er du sikker på at du vil avbestille?',
    sv: 'Är du säker på att du vill avboka?',
    en: 'Are you sure that you want to cancel?',
  },
  cancellationErrorHeader: {
    no: 'Turen ble ikke avbestilt',
    sv: 'Resan avbokades inte',
    en: 'The ride wasn’t cancelled',
  },
  cancellationErrorBody: {
    no: 'Får du ikke avbestilt her, kan du ringe taxiselskapet.',
    sv: 'Går det inte att avboka här kan du ringa taxibolaget.',
    en: 'If you can’t cancel it here, call the taxi company.',
  },
  cancellation_unclear_header: {
    no: 'Vi vet ikke om turen ble avbestilt',
    sv: 'Vi vet inte om resan avbokades',
    en: 'We don’t know whether the ride was cancelled',
  },
  cancellation_unclear_body: requestWords.check_network,
  give_feedback_cta: { no: 'Vurder turen', sv: 'Betygsätt resan', en: 'Rate the ride' },
  you_payed_accessible: {
    no: (kroner: string) => `Du betalte ${getPrice(kroner)}`,
    sv: (kroner: string) => `Du betalade ${getPrice(kroner)}`,
    en: (kroner: string) => `You paid ${getPrice(kroner)}`,
  },
  trip_not_loaded: {
    no: 'Vi fikk ikke hentet turen',
    sv: 'Vi kunde inte hämta resan',
    en: 'We couldn’t fetch the ride',
  },
  trip_not_loaded_advice: requestWords.check_network,
  receipt_not_sent: {
    no: 'Vi fikk ikke bekreftet at kvitteringen ble sendt. Prøv igjen.',
    sv: 'Vi fick ingen bekräftelse på att kvittot skickades. Försök igen.',
    en: 'We couldn’t confirm that the receipt was sent. Try again.',
  },
});
