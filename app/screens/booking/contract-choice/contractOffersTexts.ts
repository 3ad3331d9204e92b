import { buttonWords } from '../../../core/texts/buttonWords';
import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';

export const contractOffersTexts = createTextWithBundle({
  continue: buttonWords.continue,
  fetch_offers_error: {
    no: 'Vi fikk ikke hentet prisen.',
    sv: 'Vi kunde inte hämta priset.',
    en: 'We couldn’t get the price.',
  },
  not_for_sale_on_contract: {
    no: 'Reisen selges ikke på denne avtalen.',
    sv: 'Resan säljs inte på det här avtalet.',
    en: 'The journey is not sold on this contract.',
  },
});
