import { buttonWords } from '../../core/texts/buttonWords';
import { createTextWithBundle } from '../../core/texts/createTextWithBundle';

export const expressPurchaseTexts = createTextWithBundle({
  remove: buttonWords.remove,
  cancel: buttonWords.cancel,
  remove_dialog_heading: {
    no: 'Vil du fjerne dette valget fra Gjenta kjøp?',
    sv: 'Vill du ta bort det här alternativet från Upprepa köp?',
    en: 'Would you like to remove this option from Buy again?',
  },
  remove_dialog_text: {
    no: 'Du får opp dette valget igjen hvis du kjøper den samme reisen senere.',
    sv: 'Du kommer att se det här alternativet igen om du köper samma resa senare.',
    en: 'You will see this option again if you buy the same journey again in future.',
  },
  starting_now: { no: 'Starter nå', sv: 'Startar nu', en: 'Starts now' },
  repeat_purchase: { no: 'Gjenta kjøp', sv: 'Upprepa köp', en: 'Repeat purchase' },
  next_departure: { no: 'Neste avgang', sv: 'Nästa avgång', en: 'Next departure' },
  error: {
    no: 'Prøv å kjøpe billetten ved å søke fra og til stoppested i stedet.',
    sv: 'Försök att köpa biljetten genom att söka från och till hållplats/station istället.',
    en: 'Try to buy the ticket by searching from and to stops instead.',
  },
  number_travellers: { no: 'Antall reisende', sv: 'Antal resenärer', en: 'Number of travellers' },
  loading_order: { no: 'Laster ordre', sv: 'Laddar beställningen', en: 'Loading order' },
});
