import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';
import { getPickupLink } from './getPickupLink';

/** Followed by a link; the same for every kind of ticket. */
const HERE_IS_A_TICKET = {
  no: 'Hei! Her er en billett til deg. Åpne lenken på telefonen for å hente den i appen:',
  sv: 'Hej! Här är en biljett till dig. Öppna länken på telefonen för att hämta den i appen:',
  en: 'Hi! Here is a ticket for you. Open the link on your phone to pick it up in the app:',
};

export const sendTicketTexts = createTextWithBundle({
  sendable_ticket: { no: 'Billett til sending', sv: 'Sändningsbar biljett', en: 'Sendable ticket' },
  send_ticket: { no: 'Send billett', sv: 'Skicka biljett', en: 'Send ticket' },
  share_ticket_text: HERE_IS_A_TICKET,
  try_update: {
    no: 'Virker ikke lenken? Oppdater appen og prøv igjen.',
    sv: 'Fungerar inte länken? Uppdatera appen och försök igen.',
    en: 'Does the link not work? Update the app and try again.',
  },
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
      `${HERE_IS_A_TICKET.no}\n\n${getPickupLink(orderId)}\n\nEller velg «Hent billett med kode» under Mine billetter og skriv ${orderId}.`,
    sv: (orderId: string) =>
      `${HERE_IS_A_TICKET.sv}\n\n${getPickupLink(orderId)}\n\nEller välj ”Hämta biljett med kod” under Mina biljetter och skriv ${orderId}.`,
    en: (orderId: string) =>
      `${HERE_IS_A_TICKET.en}\n\n${getPickupLink(orderId)}\n\nOr choose “Pick up a ticket with a code” under My tickets and enter ${orderId}.`,
  },
  received_ticket: { no: 'Mottatt billett', sv: 'Mottagen biljett', en: 'Received ticket' },
  activate_before: {
    no: 'Start billetten før du går om bord.',
    sv: 'Starta biljetten innan du går ombord.',
    en: 'Start the ticket before you board.',
  },
});
