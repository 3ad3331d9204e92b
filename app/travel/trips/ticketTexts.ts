import { createTextWithBundle } from '../../core/texts/createTextWithBundle';

export const ticketTexts = createTextWithBundle({
  tickets_title_bar: { no: 'Mine billetter', sv: 'Mina biljetter', en: 'My tickets' },
  ticket_details_title_bar: { no: 'Billetten din', sv: 'Din biljett', en: 'Your ticket' },
  completed_trips_title_bar: { no: 'Fullførte reiser', sv: 'Avslutade resor', en: 'Completed trips' },
  cancelled_trips_title_bar: { no: 'Avbestilte reiser', sv: 'Avbokade resor', en: 'Cancelled trips' },
  transferred_trips_title_bar: {
    no: 'Videresendte billetter',
    sv: 'Vidarebefordrade biljetter',
    en: 'Tickets sent to others',
  },
  cancel_ticket_title_bar: { no: 'Avbestill', sv: 'Avboka', en: 'Cancel' },
  ticket_receipt_title_bar: { no: 'Kvittering', sv: 'Kvitto', en: 'Receipt' },
  change_ticket: { no: 'Endre billetten', sv: 'Ändra biljetten', en: 'Change ticket' },
  transfer_ticket_title_bar: { no: 'Flytt billetten', sv: 'Flytta biljetten', en: 'Move ticket' },
  compensation_and_discount_title_no: {
    no: 'Erstatning og prisavslag',
    sv: 'Ersättning och prisreduktion',
    en: 'Refunds and compensation',
  },

  location_title: {
    no: 'Her går bussen fra',
    sv: 'Härifrån går bussen',
    en: 'Where the bus departs',
  },
  car: { no: 'Vogn', sv: 'Vagn', en: 'Carriage' },
  floor: {
    no: (floor: string) => `${floor}. etasje`,
    sv: (floor: string) => `Våning ${floor}`,
    en: (floor: string) => `Floor ${floor}`,
  },
  seat: { no: 'Sete', sv: 'Plats', en: 'Seat' },
  bed: { no: 'Seng', sv: 'Säng', en: 'Bed' },
  sleep_compartment: { no: 'Kupé', sv: 'Kupé', en: 'Compartment' },

  order_or_payment_failed_alert_title: {
    no: 'Vi kan ikke gjenta kjøpet her',
    sv: 'Vi kan inte upprepa köpet här',
    en: 'We can’t repeat the purchase here',
  },
  renew_season_ticket_failed_generic_message: {
    no: 'Du kan kjøpe en ny periodebillett under Søk og kjøp.',
    sv: 'Du kan köpa en ny periodbiljett under Sök och köp.',
    en: 'You can buy a new season ticket under Search and buy.',
  },
  renewal_no_network_title: { no: 'Du er uten nett', sv: 'Du saknar nät', en: 'You are offline' },
  renewal_no_network_message: {
    no: 'Prøv igjen når du har nett.',
    sv: 'Försök igen när du har nät.',
    en: 'Try again when you are online.',
  },

  send_receipt_title: { no: 'Send kvittering', sv: 'Skicka kvitto', en: 'Send receipt' },
  send_receipt_text: {
    no: 'Vi sender kvitteringen på e-post.',
    sv: 'Vi skickar kvittot med e-post.',
    en: 'We send the receipt by email.',
  },
  last_used_email: { no: 'Sist brukt', sv: 'Senast använd', en: 'Last used' },
  fill_email: { no: 'E-postadresse', sv: 'E-postadress', en: 'Email address' },
  send_receipt_description: {
    no: 'Hvor skal vi sende kvitteringen?',
    sv: 'Vart ska vi skicka kvittot?',
    en: 'Where should we send the receipt?',
  },
  send_receipt_placeholder: { no: 'E-postadresse', sv: 'E-postadress', en: 'Email address' },
  send_receipt_confirmation_title: {
    no: 'Kvitteringen er sendt',
    sv: 'Kvittot är skickat',
    en: 'The receipt has been sent',
  },
  sent_receipt_to_email: { no: 'Vi har sendt den til', sv: 'Vi har skickat det till', en: 'We have sent it to' },
  send_receipt_confirmation_failed_title: {
    no: 'Vi fikk ikke bekreftet at kvitteringen ble sendt',
    sv: 'Vi fick ingen bekräftelse på att kvittot skickades',
    en: 'We couldn’t confirm that the receipt was sent',
  },
  failed_sending_receipt_to_email: {
    no: 'Sjekk at du har nett, og åpne på nytt.',
    sv: 'Kontrollera att du har nät och öppna på nytt.',
    en: 'Check that you are online, then open this again.',
  },
  receipt_confirmation_success_close: { no: 'Ferdig', sv: 'Klar', en: 'Done' },
  close_modal: { no: 'Lukk', sv: 'Stäng', en: 'Close' },

  ticket_single: { no: 'Enkeltbillett', sv: 'Enkelbiljett', en: 'Single ticket' },
  /** Between the address of the website and the id of an order. */
  compensation_and_discount_scheme_url: {
    no: '/prisavslag/',
    sv: '/sv/prisavslag/',
    en: '/en/compensation/',
  },
  compensation_and_discount_info_text_no: {
    no: 'Kom du *mer enn 30 minutter* for sent frem, kan du få *prisavslag*. Du søker på nettstedet vårt.',
    sv: 'Kom du fram *mer än 30 minuter* för sent kan du få *prisreduktion*. Du ansöker på vår webbplats.',
    en: 'If you arrived *more than 30 minutes* late, you may get a *discount*. You apply on our website.',
  },
  compensation_and_discount_info_text_se: {
    no: 'Kom du *for sent* frem, kan du få *prisavslag*. Du søker på nettstedet vårt.',
    sv: 'Kom du fram *för sent* kan du få *prisreduktion*. Du ansöker på vår webbplats.',
    en: 'If you arrived *late*, you may get a *discount*. You apply on our website.',
  },
  compensation_and_discount_scheme_url_text_no: {
    no: 'Søk om prisavslag',
    sv: 'Ansök om prisreduktion',
    en: 'Apply for a discount',
  },
  compensation_and_discount_scheme_url_text_se: {
    no: 'Søk om prisavslag i Sverige',
    sv: 'Ansök om prisreduktion',
    en: 'Apply for a discount in Sweden',
  },
  ticket_zone_extension: { no: 'Soneutvidelse', sv: 'Zonutökning', en: 'Zone extension' },
  ticket_period: { no: 'Periodebillett', sv: 'Periodbiljett', en: 'Season ticket' },
  ticket_unknown: { no: 'Billett', sv: 'Biljett', en: 'Ticket' },
});
