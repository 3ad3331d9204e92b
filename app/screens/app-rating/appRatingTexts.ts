import { buttonWords } from '../../core/texts/buttonWords';
import { createTextWithBundle } from '../../core/texts/createTextWithBundle';

export const appRatingTexts = createTextWithBundle({
  do_you_want_to_rate: {
    no: (store: string) => `Vil du vurdere oss i ${store}?`,
    sv: (store: string) => `Vill du betygsätta oss i ${store}?`,
    en: (store: string) => `Would you like to rate us in the ${store}? `,
  },
  no_thanks: buttonWords.no_thanks,
  would_love_to: { no: 'Gjerne', sv: 'Gärna', en: "I'd love to" },
});
