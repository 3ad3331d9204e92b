import { createTextWithBundle } from '../../core/texts/createTextWithBundle';
import { buildSettings } from '../../platform/buildSettings';
import { getPickupLink } from './getPickupLink';

const website = buildSettings.TAVO_NO_URL;

export const myTripsTexts = createTextWithBundle({
  valid_for: {
    no: (zones: string) => `Gyldig for ${zones}`,
    sv: (zones: string) => `Gäller för ${zones}`,
    en: (zones: string) => `Valid for ${zones}`,
  },
  passenger: { no: 'passasjer', sv: 'passagerare', en: 'passenger' },
  passengers: { no: 'passasjerer', sv: 'passagerare', en: 'passengers' },

  forwarded: { no: 'Videresendt', sv: 'Vidarebefordrad', en: 'Sent to someone else' },
  single_zone_ticket: { no: 'Enkeltbillett', sv: 'Enkelbiljett', en: 'Single ticket' },
  cancelled_trip: { no: 'Avbestilt reise', sv: 'Avbokad resa', en: 'Cancelled trip' },
  cancelled_season_ticket: { no: 'Avbestilt billett', sv: 'Avbokad biljett', en: 'Cancelled ticket' },
  completed_trip: { no: 'Fullført reise', sv: 'Avslutad resa', en: 'Completed trip' },
  completed_season_ticket: { no: 'Utløpt billett', sv: 'Utgången biljett', en: 'Expired ticket' },
  ticket_forwarded_to_another_user: {
    no: 'En annen reisende har hentet billetten.',
    sv: 'En annan resenär har hämtat biljetten.',
    en: 'Another traveller has taken this ticket.',
  },
  ticket_is_gone: {
    no: 'Billetten er ikke lenger her',
    sv: 'Biljetten finns inte längre här',
    en: 'This ticket is no longer here',
  },
  why_ticket_is_gone: {
    no: 'Den er avbestilt, hentet av en annen eller flyttet til en annen telefon.',
    sv: 'Den är avbokad, hämtad av någon annan eller flyttad till en annan telefon.',
    en: 'It was cancelled, picked up by someone else or moved to another phone.',
  },

  trip_details: { no: 'Reisen din', sv: 'Din resa', en: 'Your trip' },
  from: { no: 'Fra', sv: 'Från', en: 'From' },
  to: { no: 'Til', sv: 'Till', en: 'To' },
  zone: { no: 'sone', sv: 'zon', en: 'zone' },
  duration: { no: 'Reisetid: ', sv: 'Restid: ', en: 'Travel time: ' },
  valid: { no: 'Gyldig', sv: 'Giltig', en: 'Valid' },
  expired: { no: 'Utløpt', sv: 'Utgången', en: 'Expired' },
  renew_season_ticket: { no: 'Forny periodebilletten', sv: 'Förnya periodbiljetten', en: 'Renew season ticket' },
  buy_extension_ticket: { no: 'Kjøp ekstra soner', sv: 'Köp fler zoner', en: 'Buy extra zones' },
  number_of_tickets_and_type: {
    no: (count: number, product: string) => `${count} ${count === 1 ? 'billett' : 'billetter'}: ${product}`,
    sv: (count: number, product: string) => `${count} ${count === 1 ? 'biljett' : 'biljetter'}: ${product}`,
    en: (count: number, product: string) => `${count} ${count === 1 ? 'ticket' : 'tickets'}: ${product}`,
  },
  total_price: { no: 'Totalpris', sv: 'Totalpris', en: 'Total price' },
  kr: { no: 'kr', sv: 'kr', en: 'kr' },
  reference_code: { no: 'Referansekode', sv: 'Referenskod', en: 'Reference code' },
  entur_reference: { no: 'Entur-referanse', sv: 'Entur-referens', en: 'Entur reference' },
  booking_reference: { no: 'Bestillingsnummer', sv: 'Bokningsnummer', en: 'Booking reference' },

  buy_return: { no: 'Kjøp returreise', sv: 'Köp återresa', en: 'Buy return trip' },
  travel_from: { no: 'Reise fra', sv: 'Resa från', en: 'Travel from' },
  compensation: { no: 'Erstatning og prisavslag', sv: 'Ersättning och prisreduktion', en: 'Refunds and compensation' },
  cancel: { no: 'Avbestill', sv: 'Avboka', en: 'Cancel' },
  cancel_trip: { no: 'Avbestill reisen', sv: 'Avboka resan', en: 'Cancel trip' },
  contact_customer_service_to_cancel: {
    no: 'Kontakt kundeservice for å avbestille',
    sv: 'Kontakta kundservice för att avboka',
    en: 'Contact customer service to cancel',
  },
  not_possible_to_cancel_your_trip: {
    no: 'Denne reisen kan ikke avbestilles i appen. Har du spørsmål, kontakt ',
    sv: 'Den här resan kan inte avbokas i appen. Har du frågor, kontakta ',
    en: 'This trip can’t be cancelled in the app. If you have questions, contact ',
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
  ticket_refund_conditions: { no: 'Vilkår for refusjon', sv: 'Villkor för återbetalning', en: 'Refund conditions' },
  refund_options_unavailable: {
    no: 'Vi får ikke hentet hva du får tilbake',
    sv: 'Vi kan inte hämta vad du får tillbaka',
    en: 'We can’t get your refund details',
  },
  refund_options_unavailable_advice: {
    no: 'Sjekk at du har nett, og prøv igjen.',
    sv: 'Kontrollera att du har nät och försök igen.',
    en: 'Check your connection and try again.',
  },
  try_again: { no: 'Prøv igjen', sv: 'Försök igen', en: 'Try again' },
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
  trip_has_been_cancelled: { no: 'Reisen er avbestilt', sv: 'Resan är avbokad', en: 'Your trip is cancelled' },
  refund_is_on_its_way: {
    no: 'Pengene du skal ha tilbake, kommer på samme måte som du betalte.',
    sv: 'Pengarna du ska få tillbaka kommer på samma sätt som du betalade.',
    en: 'Any money you are owed will be returned the way you paid.',
  },
  something_went_wrong: {
    no: 'Reisen ble ikke avbestilt',
    sv: 'Resan blev inte avbokad',
    en: 'Your trip was not cancelled',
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
  check_again: { no: 'Sjekk igjen', sv: 'Kontrollera igen', en: 'Check again' },
  go_to_overview: { no: 'Gå til mine reiser', sv: 'Gå till mina resor', en: 'Go to my trips' },
  change_journey_title: { no: 'Endre reisen', sv: 'Ändra resan', en: 'Change trip' },
  change_trip_on_web_info: {
    no: 'Du endrer reisen på Min side på nettstedet vårt. Logg inn med samme bruker som her i appen.',
    sv: 'Du ändrar resan på Min sida på vår webbplats. Logga in med samma användare som här i appen.',
    en: 'You change your trip on My page on our website. Log in with the same user as here in the app.',
  },
  open_my_page_on_web_url_text_no: { no: 'Åpne Min side', sv: 'Öppna Min sida', en: 'Open My page' },
  open_my_page_on_web_url_text_se: {
    no: 'Åpne Min side i Sverige',
    sv: 'Öppna Min sida',
    en: 'Open My page for Sweden',
  },

  send_receipt: { no: 'Send kvittering', sv: 'Skicka kvitto', en: 'Send receipt' },
  send_ticket_to_another_user_button_text: {
    no: 'Send billetten til en annen',
    sv: 'Skicka biljetten till någon annan',
    en: 'Send the ticket to someone else',
  },
  send_ticket_to_another_user_departure_text: { no: 'Avgang kl.', sv: 'Avgång kl.', en: 'Departs at' },
  send_ticket_to_another_user_info_text: {
    no: 'Du sender en melding med en lenke. Den som åpner den først, får alle billettene i bestillingen, også en eventuell returreise.',
    sv: 'Du skickar ett meddelande med en länk. Den som öppnar den först får alla biljetter i bokningen, även en eventuell återresa.',
    en: 'You send a message with a link. Whoever opens it first gets all the tickets of the order, including any return trip.',
  },
  send_ticket_to_another_user_info_deactivation_text: {
    no: 'Når billettene er hentet, kan du ikke lenger bruke dem.',
    sv: 'När biljetterna har hämtats kan du inte längre använda dem.',
    en: 'Once the tickets have been picked up, you can no longer use them.',
  },
  send_ticket_button_text: { no: 'Send billetten', sv: 'Skicka biljetten', en: 'Send the ticket' },
  send_ticket_share_content_text: {
    no: (orderId: string) =>
      `Hei! Her er en billett til deg. Åpne lenken på telefonen for å hente den i appen:\n\n${getPickupLink(orderId)}\n\nEller velg «Hent billett med kode» under Mine billetter og skriv ${orderId}.`,
    sv: (orderId: string) =>
      `Hej! Här är en biljett till dig. Öppna länken på telefonen för att hämta den i appen:\n\n${getPickupLink(orderId)}\n\nEller välj ”Hämta biljett med kod” under Mina biljetter och skriv ${orderId}.`,
    en: (orderId: string) =>
      `Hi! Here is a ticket for you. Open the link on your phone to pick it up in the app:\n\n${getPickupLink(orderId)}\n\nOr choose “Pick up a ticket with a code” under My tickets and enter ${orderId}.`,
  },
  message_copied: {
    no: 'Meldingen er kopiert. Lim den inn der du vil sende den.',
    sv: 'Meddelandet är kopierat. Klistra in det där du vill skicka det.',
    en: 'The message has been copied. Paste it where you want to send it.',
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
});
