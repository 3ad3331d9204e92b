import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';

export const bookingEntryTexts = createTextWithBundle({
  continue: { no: 'Fortsett', sv: 'Fortsätt', en: 'Continue' },
  purchase_not_available_button_text: {
    no: 'Kan ikke kjøpes her',
    sv: 'Kan inte köpas här',
    en: 'Not for sale here',
  },
  get_price_again: { no: 'Hent prisen på nytt', sv: 'Hämta priset igen', en: 'Get the price again' },
  loading_price: { no: 'Henter pris', sv: 'Hämtar pris', en: 'Getting the price' },
});
