import { createTextWithBundle } from '../../core/texts/createTextWithBundle';

export const searchAndBuyTexts = createTextWithBundle({
  where_do_you_want_to_travel: {
    no: 'Hvor vil du reise?',
    sv: 'Vart vill du resa?',
    en: 'Where do you want to travel?',
  },
});
