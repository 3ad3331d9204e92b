import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';
import { ticketWords } from '../../../travel/trips/ticketWords';
import { refundWords } from '../refundWords';

export const compensationTexts = createTextWithBundle({
  compensation_header: ticketWords.compensation,
  compensation_subheader: {
    no: 'Ble toget forsinket eller innstilt?',
    sv: 'Blev tåget försenat eller inställt?',
    en: 'Was your train late or cancelled?',
  },
  compensation_text: { no: 'Du kan søke om', sv: 'Du kan ansöka om', en: 'You can apply for' },
  compensation_bulletpoint1: {
    no: 'prisavslag når du kom mer enn 30 minutter for sent frem, med regiontog mer enn 60 minutter',
    sv: 'prisreduktion när du kom fram mer än 30 minuter för sent, med regiontåg mer än 60 minuter',
    en: 'a discount when you arrived more than 30 minutes late, by regional train more than 60 minutes',
  },
  compensation_bulletpoint2: {
    no: 'erstatning for det du måtte betale for å komme frem',
    sv: 'ersättning för det du fick betala för att komma fram',
    en: 'a refund of what you had to pay to get there',
  },
  payment_error: {
    no: 'Gikk noe galt da du betalte, bruker du det samme skjemaet.',
    sv: 'Gick något fel när du betalade använder du samma formulär.',
    en: 'If something went wrong with your payment, use the same form.',
  },
  compensation_button: { no: 'Gå til skjemaet', sv: 'Gå till formuläret', en: 'Go to the form' },

  compensation_subheader_periodticket: {
    no: 'Reiste du med tog?',
    sv: 'Reste du med tåg?',
    en: 'Did you travel by train?',
  },
  payment_error_operators_overlapping: {
    no: 'Gikk noe galt da du betalte for billetten, søker du også hos oss.',
    sv: 'Gick något fel när du betalade biljetten ansöker du också hos oss.',
    en: 'If something went wrong when you paid for the ticket, apply to us, too.',
  },
  search_compensation: refundWords.apply_for_refund,
  modes_of_transport: {
    no: 'Reiste du med noe annet enn tog?',
    sv: 'Reste du med något annat än tåg?',
    en: 'Did you travel by anything else?',
  },
  go_to_text: { no: 'Gå til ', sv: 'Gå till ', en: 'Go to ' },
  terms_and_apply: {
    no: 'for å lese vilkårene og søke.',
    sv: 'för att läsa villkoren och ansöka.',
    en: 'to read the terms and apply.',
  },
  go_to_button: { no: 'Gå til ', sv: 'Gå till ', en: 'Go to ' },
  terms_localticket: {
    no: 'Vilkår og skjema for reisen din finner du hos ',
    sv: 'Villkor och formulär för din resa hittar du på ',
    en: 'You’ll find the terms and the form for your journey on the operator’s website.',
  },

  vovav: {
    no: 'Du kan søke om prisavslag hvis du ble mer enn 30 minutter forsinket på togreiser på Østlandet.',
    sv: 'Du kan ansöka om prisreduktion om du blev mer än 30 minuter försenad på tågresor i Østlandet.',
    en: 'You can apply for a discount if you were more than 30 minutes late on journeys by train in Eastern Norway.',
  },
  skyss: {
    no: 'Du kan søke om prisavslag hvis du ble mer enn 30 minutter forsinket på reiser med Arnalokalen eller Vossabanen.',
    sv: 'Du kan ansöka om prisreduktion om du blev mer än 30 minuter försenad på resor med Arnalokalen eller Vossabanen.',
    en: 'You can apply for a discount if you were more than 30 minutes late on journeys by Arnalokalen or Vossabanen.',
  },
  /** The path between the website's address and the order id. */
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
  compensation_and_discount_scheme_url_text_no: refundWords.apply_for_refund,
  compensation_and_discount_scheme_url_text_se: {
    no: 'Søk om prisavslag i Sverige',
    sv: 'Ansök om prisreduktion',
    en: 'Apply for a discount in Sweden',
  },
});
