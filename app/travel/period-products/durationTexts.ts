import { createTextWithBundle } from '../../core/texts/createTextWithBundle';
import { timeWords } from '../../core/texts/timeWords';

export const durationUnits = createTextWithBundle({
  MINUTES: timeWords.minutes,
  HOURS: timeWords.hours,
  DAYS: timeWords.days,
  WEEKS: { no: 'uker', sv: 'veckor', en: 'weeks' },
  MONTHS: { no: 'måneder', sv: 'månader', en: 'months' },
  YEARS: { no: 'år', sv: 'år', en: 'years' },
});

export const oneDurationUnit = createTextWithBundle({
  MINUTES: timeWords.minute,
  HOURS: timeWords.hour,
  DAYS: timeWords.day,
  WEEKS: { no: 'uke', sv: 'vecka', en: 'week' },
  MONTHS: { no: 'måned', sv: 'månad', en: 'month' },
  YEARS: { no: 'år', sv: 'år', en: 'year' },
});
