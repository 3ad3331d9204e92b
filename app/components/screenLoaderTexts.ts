import { createTextWithBundle } from '../core/texts/createTextWithBundle';
import { requestWords } from '../core/texts/requestWords';

export const screenLoaderTexts = createTextWithBundle({
  failed: { no: 'Vi fikk ikke åpnet denne siden', sv: 'Vi kunde inte öppna sidan', en: 'We couldn’t open this page' },
  what_to_do: requestWords.check_network,
});
