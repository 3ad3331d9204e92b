import { buttonWords } from '../../core/texts/buttonWords';
import { createTextWithBundle } from '../../core/texts/createTextWithBundle';
import { purchaseWords } from '../../travel/orders/purchaseWords';
import { ticketWords } from '../../travel/trips/ticketWords';
import { zoneTicketRules } from './zoneTicketRules';

const { mostPassengers, daysUntilSentTicketStarts } = zoneTicketRules;

/** What the receiver of a ticket reads stands in `sendTicketTexts`. */
export const zoneTicketTexts = createTextWithBundle({
  page_title: ticketWords.local_ticket,
  no_products_found: {
    no: 'Vi finner ingen billett for dette valget. Prøv andre stopp eller soner.',
    sv: 'Vi hittar ingen biljett för det här valet. Prova andra hållplatser eller zoner.',
    en: 'We can’t find a ticket for this choice. Try other stops or zones.',
  },
  offer_failed: {
    no: 'Vi fikk ikke hentet prisen.',
    sv: 'Vi kunde inte hämta priset.',
    en: 'We couldn’t get the price.',
  },
  valid: ticketWords.valid_for,
  passenger_travellers: { no: 'Reisende', sv: 'Resande', en: 'Travellers' },
  price_details_title: purchaseWords.price_details,
  price_details_total: purchaseWords.total,
  choose_passenger: { no: 'Velg reisende', sv: 'Välj resenärer', en: 'Choose travellers' },
  max_passenger_count_reached: {
    no: `En billett kan gjelde for opptil ${mostPassengers} reisende.`,
    sv: `En biljett kan gälla för högst ${mostPassengers} resenärer.`,
    en: `One ticket is for ${mostPassengers} travellers at most.`,
  },
  tickets_purchased_together: {
    no: 'Alle på billetten må reise sammen. Den kan bare sendes til én person.',
    sv: 'Alla på biljetten måste resa tillsammans. Den kan bara skickas till en person.',
    en: 'Everyone on the ticket must travel together. It can be sent to one person only.',
  },
  more_info: { no: 'Om reisende og rabatter', sv: 'Om resenärer och rabatter', en: 'About travellers and discounts' },
  confirm: buttonWords.confirm,
  accessibility_label_remove_passenger: buttonWords.remove,
  accessibility_label_add_passenger: buttonWords.add,
  buy_ticket_to_another_user: {
    no: 'Send billetten til noen andre',
    sv: 'Skicka biljetten till någon annan',
    en: 'Send the ticket to somebody else',
  },
  send_to_others: { no: 'Send billetten', sv: 'Skicka biljetten', en: 'Send the ticket' },
  reference_code: { no: 'Referansekode', sv: 'Referenskod', en: 'Reference code' },
  ticket_on_its_way: {
    no: 'Billetten er betalt og gjøres klar til sending …',
    sv: 'Biljetten är betald och görs klar för att skickas …',
    en: 'The ticket is paid and is being made ready to send …',
  },
  valid_for: ticketWords.valid_for,
  starting_in_7_days: {
    no: `Starter om ${daysUntilSentTicketStarts} dager`,
    sv: `Startar om ${daysUntilSentTicketStarts} dagar`,
    en: `Starts in ${daysUntilSentTicketStarts} days`,
  },
  start_of_sent_ticket: {
    no: `Billetten starter når mottakeren starter den, senest om ${daysUntilSentTicketStarts} dager.`,
    sv: `Biljetten startar när mottagaren startar den, senast om ${daysUntilSentTicketStarts} dagar.`,
    en: `The ticket starts when the recipient starts it, within ${daysUntilSentTicketStarts} days.`,
  },
});
