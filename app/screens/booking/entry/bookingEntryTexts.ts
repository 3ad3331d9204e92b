import { buttonWords } from '../../../core/texts/buttonWords';
import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';
import { journeyWords } from '../../../travel/legs/journeyWords';

export const bookingEntryTexts = createTextWithBundle({
  continue: buttonWords.continue,
  purchase_not_available_button_text: {
    no: 'Kan ikke kjøpes her',
    sv: 'Kan inte köpas här',
    en: 'Not for sale here',
  },
  get_price_again: { no: 'Hent prisen på nytt', sv: 'Hämta priset igen', en: 'Get the price again' },
  outbound_not_sold: {
    no: 'Utreisen selges ikke til dem som nå skal reise. Velg en annen utreise.',
    sv: 'Utresan säljs inte till dem som nu ska resa. Välj en annan utresa.',
    en: 'The outward journey is not sold to those who are travelling now. Select another one.',
  },
  outbound_forgotten: {
    no: 'Velg utreisen på nytt, så kjøper du begge veier.',
    sv: 'Välj utresan igen, så köper du båda vägarna.',
    en: 'Select the outward journey again to buy both ways.',
  },
  select_outbound: journeyWords.select_outward_journey,
  loading_price: { no: 'Henter pris', sv: 'Hämtar pris', en: 'Getting the price' },
});
