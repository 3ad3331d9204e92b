import { createTextWithBundle } from '../../../../core/texts/createTextWithBundle';
import { timeWords } from '../../../../core/texts/timeWords';
import { journeyWords } from '../../../../travel/legs/journeyWords';

export const calendarTexts = createTextWithBundle({
  add_to_calendar_button: { no: 'Legg til i kalenderen', sv: 'Lägg till i kalendern', en: 'Add to calendar' },
  title: {
    no: (from: string, to: string) => `Reise fra ${from} til ${to}`,
    sv: (from: string, to: string) => `Resa från ${from} till ${to}`,
    en: (from: string, to: string) => `Travel from ${from} to ${to}`,
  },
  enjoy_your_ride: { no: 'God tur!', sv: 'Trevlig resa!', en: 'Enjoy your ride!' },
  to: journeyWords.to_lower_case,
  with: journeyWords.with,
  your_journey: { no: 'Din reise', sv: 'Din resa', en: 'Your journey' },
  from: journeyWords.from,
  walk: { no: 'Gå', sv: 'Gå', en: 'Walk' },
  minutes: timeWords.minutes,
  for: { no: 'i', sv: 'i', en: 'for' },
  circa: { no: 'ca', sv: 'ca', en: 'about' },
});
