import { createTextWithBundle } from '../../core/texts/createTextWithBundle';

export const surveyTexts = createTextWithBundle({
  rate_to_star: {
    no: (stars: number) => `${stars} av 5 stjerner`,
    sv: (stars: number) => `${stars} av 5 stjärnor`,
    en: (stars: number) => `${stars} of 5 stars`,
  },
});
