import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';

export const receiptPreferenceTexts = createTextWithBundle({
  want_to_receive_receipt_question: {
    no: 'Vil du ha kvitteringer på e-post?',
    sv: 'Vill du få kvitton via e-post?',
    en: 'Would you like receipts by email?',
  },
  yes_i_want_to_receive_receipt: {
    no: 'Ja, send meg kvitteringer på e-post',
    sv: 'Ja, skicka kvitton till min e-post',
    en: 'Yes, email me my receipts',
  },
  info_box_message: {
    no: 'Du finner alltid kvitteringen sammen med billetten i appen, også når du ikke får den tilsendt.',
    sv: 'Du hittar alltid kvittot tillsammans med biljetten i appen, även när du inte får det skickat till dig.',
    en: 'You can always find the receipt with your ticket in the app, even if you don’t get it by email.',
  },
  error_alert: {
    no: 'Vi fikk ikke hentet eller lagret valget ditt. Prøv igjen.',
    sv: 'Vi kunde inte hämta eller spara ditt val. Försök igen.',
    en: 'We couldn’t load or save your choice. Please try again.',
  },
  not_loaded: {
    no: 'Vi fikk ikke hentet valget ditt. Sjekk at du har nett.',
    sv: 'Vi kunde inte hämta ditt val. Kontrollera att du har nät.',
    en: 'We couldn’t get your choice. Check that you are online.',
  },
});
