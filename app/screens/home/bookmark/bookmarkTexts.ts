import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';
import { journeyWords } from '../../../travel/legs/journeyWords';

export const bookmarkTexts = createTextWithBundle({
  bookmarked_itinerary: { no: 'Husket reise', sv: 'Sparad resa', en: 'Remembered journey' },
  bookmark_expired_in_short_lived: {
    no: 'Reisen finnes ikke lenger. Søk på nytt for å finne en annen.',
    sv: 'Resan finns inte längre. Sök igen för att hitta en annan.',
    en: 'This journey no longer exists. Search again to find another.',
  },
  to: journeyWords.to_lower_case,
});
