import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';

export const sendTicketTexts = createTextWithBundle({
  sendable_ticket: { no: 'Billett til sending', sv: 'Sändningsbar biljett', en: 'Sendable ticket' },
  send_ticket: { no: 'Send billett', sv: 'Skicka biljett', en: 'Send ticket' },
  share_ticket_text: {
    no: 'Hei! Her er en billett til deg. Åpne lenken på telefonen for å hente den i appen:',
    sv: 'Hej! Här är en biljett till dig. Öppna länken på telefonen för att hämta den i appen:',
    en: 'Hi! Here is a ticket for you. Open the link on your phone to pick it up in the app:',
  },
  try_update: {
    no: 'Virker ikke lenken? Oppdater appen og prøv igjen.',
    sv: 'Fungerar inte länken? Uppdatera appen och försök igen.',
    en: 'Does the link not work? Update the app and try again.',
  },
});
