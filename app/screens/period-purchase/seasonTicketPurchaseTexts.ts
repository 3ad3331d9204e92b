import { buttonWords } from '../../core/texts/buttonWords';
import { createTextWithBundle } from '../../core/texts/createTextWithBundle';
import { personWords } from '../../core/texts/personWords';
import { journeyWords } from '../../travel/legs/journeyWords';
import { purchaseWords } from '../../travel/orders/purchaseWords';
import { ticketWords } from '../../travel/trips/ticketWords';

/** For searches between two stations. */
export const noProductsFound = {
  no: 'Vi finner ingen billetter som passer med søket ditt. Vennligst legg inn stasjonene på nytt.',
  sv: 'Vi kan inte hitta några biljetter som matchar din sökning. Vänligen lägg in stationerna igen.',
  en: 'No tickets match your search. Try again by re-entering the stations.',
};

/** Texts shared by all season tickets. Some steps are also used by flex tickets. */
export const seasonTicketPurchaseTexts = createTextWithBundle({
  travel_between: { no: 'Reis mellom', sv: 'Resa mellan', en: 'Travel between' },
  choose_duration: { no: 'Hvor lenge?', sv: 'Hur länge?', en: 'For how long?' },
  no_products_found: {
    no: 'Det finnes ingen billett for denne reisende her. Velg en annen type reisende.',
    sv: 'Det finns ingen biljett för den här resenären här. Välj en annan typ av resenär.',
    en: 'There is no ticket for this traveller here. Choose another kind of traveller.',
  },
  continue: buttonWords.continue,
  passenger: { no: 'reisende', sv: 'resenär', en: 'traveller' },
  unknown: { no: 'Ukjent', sv: 'Okänd', en: 'Unknown' },
  price_details: purchaseWords.price_details,
  total_amount: purchaseWords.total_amount,
  summary_screen_title: purchaseWords.summary,
  contact_info_screen_title: personWords.contact_information,
  signed_out: {
    no: 'Du er logget ut. Logg inn for å kjøpe billetten',
    sv: 'Du är utloggad. Logga in för att köpa biljetten',
    en: 'You’re logged out. Log in to buy the ticket',
  },
  with: journeyWords.with,
  valid_from: ticketWords.valid_from,
  now: { no: '(nå)', sv: '(nu)', en: '(now)' },
  between: {
    no: (from: string, to: string) => `Mellom ${from} og ${to}`,
    sv: (from: string, to: string) => `Mellan ${from} och ${to}`,
    en: (from: string, to: string) => `Between ${from} and ${to}`,
  },
  supplementary_product: { no: 'Tilleggsprodukt', sv: 'Tilläggsprodukt', en: 'Supplementary product' },
  order: { no: 'Bestill', sv: 'Beställa', en: 'Order' },
  go_to_payment: purchaseWords.go_to_payment,
  name: { no: 'Navn', sv: 'Namn', en: 'Name' },
  more_info_name: {
    no: 'Hvorfor vi trenger navnet ditt',
    sv: 'Varför vi behöver ditt namn',
    en: 'Why we need your name',
  },
  name_info_description: {
    no: 'Billetten er personlig.',
    sv: 'Biljetten är personlig.',
    en: 'The ticket is personal.',
  },
  first_name: personWords.first_name,
  last_name: personWords.last_name,
  please_fill_name: { no: 'Fyll inn navnet.', sv: 'Fyll i namnet.', en: 'Fill in the name.' },
  name_info: {
    no: 'Navnet står på billetten, og må være det samme som på legitimasjonen din.',
    sv: 'Namnet står på biljetten och måste vara detsamma som på din legitimation.',
    en: 'The name is on the ticket, and must be the same as on your proof of identity.',
  },
  ok: buttonWords.ok,
  mobile_number: personWords.mobile_number,
  mobile_number_info: {
    no: 'Vi sender SMS bare når det er noe du må vite om billetten eller reisen.',
    sv: 'Vi skickar SMS bara när det är något du måste veta om biljetten eller resan.',
    en: 'We only text you when there is something that you must know about the ticket or the journey.',
  },
  passenger_categories_info: {
    no: 'Info om passasjerkategorier',
    sv: 'Info om passagerarkategorier',
    en: 'Info about passenger categories',
  },
  choose_passenger: { no: 'Velg reisende', sv: 'Välj resenär', en: 'Choose passenger(s)' },
  choose_employee_ticket: { no: 'Velg personalbillett', sv: 'Välj personalbiljett', en: 'Choose employee ticket' },
  confirm: buttonWords.confirm,
  start_now: { no: 'Reis nå', sv: 'Res nu', en: 'Start now' },
  start_later: { no: 'Reis senere', sv: 'Res senare', en: 'Start later' },
  validFromLabel: { no: 'Velg starttidspunkt', sv: 'Välj starttid', en: 'Choose start time' },
  validFromAccessibilityHint: {
    no: 'Åpner dialogboks i bunnen av skjermen',
    sv: 'Öppnar dialogruta längst ned på skärmen',
    en: 'Opens modal at the bottom of the screen',
  },
  change_passenger: { no: 'Endre reisende', sv: 'Ändra resenär', en: 'Change passenger(s)' },
  passengers: { no: 'reisende', sv: 'resenärer', en: 'travellers' },
  creating_order: { no: 'Forbereder billetten...', sv: 'Förbereder din biljett...', en: 'Prepping your ticket...' },
});

export const passengerInformationTexts = createTextWithBundle({
  travellers: { no: 'Reisende', sv: 'Resande', en: 'Travellers' },
});
