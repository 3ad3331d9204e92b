import { createTextWithBundle } from '../../core/texts/createTextWithBundle';
import { buildSettings } from '../../platform/buildSettings';
import { journeyWords } from '../../travel/legs/journeyWords';
import { ticketWords } from '../../travel/trips/ticketWords';

const website = buildSettings.TAVO_NO_URL;

export const tripScreenTexts = createTextWithBundle({
  trip_details: { no: 'Reisen din', sv: 'Din resa', en: 'Your trip' },
  from: journeyWords.from,
  to: journeyWords.to,
  zone: { no: 'sone', sv: 'zon', en: 'zone' },
  duration: { no: 'Reisetid: ', sv: 'Restid: ', en: 'Travel time: ' },
  valid: ticketWords.valid,
  expired: ticketWords.expired,
  number_of_tickets_and_type: {
    no: (count: number, product: string) => `${count} ${count === 1 ? 'billett' : 'billetter'}: ${product}`,
    sv: (count: number, product: string) => `${count} ${count === 1 ? 'biljett' : 'biljetter'}: ${product}`,
    en: (count: number, product: string) => `${count} ${count === 1 ? 'ticket' : 'tickets'}: ${product}`,
  },
  buy_return: { no: 'Kjøp returreise', sv: 'Köp återresa', en: 'Buy return trip' },
  change_journey_title: { no: 'Endre reisen', sv: 'Ändra resan', en: 'Change trip' },
  change_trip_on_web_info: {
    no: 'Billettypen avgjør om reisen kan endres. Kan den det, gjør du det på Min side på nettstedet vårt. Logg inn med samme bruker som her i appen.',
    sv: 'Biljettypen avgör om resan kan ändras. Kan den det gör du det på Min sida på vår webbplats. Logga in med samma användare som här i appen.',
    en: 'The type of ticket decides whether the trip can be changed. If it can, you do so on My page on our website. Log in with the same user as here in the app.',
  },
  open_my_page_on_web_url_text_no: { no: 'Åpne Min side', sv: 'Öppna Min sida', en: 'Open My page' },
  open_my_page_on_web_url_text_se: {
    no: 'Åpne Min side i Sverige',
    sv: 'Öppna Min sida',
    en: 'Open My page for Sweden',
  },
  bicycle_marking: { no: 'Merk sykkelen din', sv: 'Märk din cykel', en: 'Label your bicycle' },
  bicycle_marking_text: {
    no: 'Fest en lapp med navn, telefonnummer og stasjonen du skal av på. Da finner både du og de om bord riktig sykkel.',
    sv: 'Fäst en lapp med namn, telefonnummer och stationen där du går av. Då hittar både du och personalen rätt cykel.',
    en: 'Attach a note with your name, phone number and the station where you get off, so that you and the staff find the right bicycle.',
  },
  check_in_on_the_train: { no: 'Innsjekking på nattoget', sv: 'Incheckning på nattåget', en: 'Check in on the train' },
  check_in_information: {
    no: 'Du sjekker inn hos personalet om bord. Der får du nøkkelen til kupeen. Ha billetten klar.',
    sv: 'Du checkar in hos personalen ombord. Där får du nyckeln till kupén. Ha biljetten redo.',
    en: 'Check in with the staff on board, who have the key to your compartment. Have your ticket ready.',
  },
  need_assistance_wheelchair_info_header: {
    no: 'Trenger du hjelp på stasjonen?',
    sv: 'Behöver du hjälp på stationen?',
    en: 'Do you need help at the station?',
  },
  contact_banenor_wheelchair_info_text: { no: 'Bestill hjelp hos', sv: 'Beställ hjälp hos', en: 'Order help from' },
  banenor_customer_service: {
    no: 'Bane NORs kundeservice',
    sv: 'Bane NORs kundservice',
    en: 'Bane NOR customer service',
  },
  call_customer_service_text_wheelchair: {
    no: 'Gjelder det hjelp om bord eller plassen din på toget, ring oss på',
    sv: 'Gäller det hjälp ombord eller din plats på tåget, ring oss på',
    en: 'For help on board or about your place on the train, call us at',
  },
  read_more_about_travelling_with_wheelchair: {
    no: 'Les mer om å reise med rullestol',
    sv: 'Läs mer om att resa med rullstol',
    en: 'Read more about travelling with a wheelchair',
  },
  wheelchair_info_link: {
    no: `${website}/rullestol`,
    sv: `${website}/sv/rullstol`,
    en: `${website}/en/wheelchair`,
  },
  location_title: {
    no: 'Her går bussen fra',
    sv: 'Härifrån går bussen',
    en: 'Where the bus departs',
  },
  floor: {
    no: (floor: string) => `${floor}. etasje`,
    sv: (floor: string) => `Våning ${floor}`,
    en: (floor: string) => `Floor ${floor}`,
  },
  sleep_compartment: { no: 'Kupé', sv: 'Kupé', en: 'Compartment' },
});
