import { buttonWords } from '../../../core/texts/buttonWords';
import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';

export const pickupCodeTexts = createTextWithBundle({
  pickup_code_modal_title: {
    no: 'Hent billett med kode',
    sv: 'Hämta biljett med kod',
    en: 'Pick up a ticket with a code',
  },
  pickup_code_modal_info_text: {
    no: 'Skriv inn koden du har fått. Den ser slik ut: ABC\u2011123\u2011DEF.',
    sv: 'Skriv in koden som du har fått. Den ser ut så här: ABC\u2011123\u2011DEF.',
    en: 'Enter the code you were given. It looks like this: ABC\u2011123\u2011DEF.',
  },
  pickup_code_modal_input_field_placeholder: { no: 'Kode', sv: 'Kod', en: 'Code' },
  pickup_code_modal_invalid_code: {
    no: 'Koden har ni bokstaver og tall',
    sv: 'Koden har nio bokstäver och siffror',
    en: 'The code has nine letters and digits',
  },
  pickup_code_modal_add_ticket_button: { no: 'Hent billetten', sv: 'Hämta biljetten', en: 'Pick up the ticket' },
  pickup_code_modal_error_title: {
    no: 'Vi fikk ikke hentet billetten',
    sv: 'Vi kunde inte hämta biljetten',
    en: 'We couldn’t pick up the ticket',
  },
  pickup_code_modal_generic_error: {
    no: 'Sjekk koden og at du har nett.',
    sv: 'Kontrollera koden och att du har nät.',
    en: 'Check the code and that you are online.',
  },
  pickup_code_modal_try_again: { no: 'Prøv igjen', sv: 'Försök igen', en: 'Try again' },
  pickup_code_modal_ticket_downloaded: {
    no: 'Billetten er din',
    sv: 'Biljetten är din',
    en: 'The ticket is yours',
  },
  pickup_code_modal_go_to_ticket_details: { no: 'Se billetten', sv: 'Visa biljetten', en: 'See the ticket' },
  cancel: buttonWords.cancel,
});
