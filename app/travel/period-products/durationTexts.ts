import { createTextWithBundle } from '../../core/texts/createTextWithBundle';

export const durationUnits = createTextWithBundle({
  MINUTES: { no: 'minutter', sv: 'minuter', en: 'minutes' },
  HOURS: { no: 'timer', sv: 'timmar', en: 'hours' },
  DAYS: { no: 'dager', sv: 'dagar', en: 'days' },
  WEEKS: { no: 'uker', sv: 'veckor', en: 'weeks' },
  MONTHS: { no: 'måneder', sv: 'månader', en: 'months' },
  YEARS: { no: 'år', sv: 'år', en: 'years' },
});

export const oneDurationUnit = createTextWithBundle({
  MINUTES: { no: 'minutt', sv: 'minut', en: 'minute' },
  HOURS: { no: 'time', sv: 'timme', en: 'hour' },
  DAYS: { no: 'dag', sv: 'dag', en: 'day' },
  WEEKS: { no: 'uke', sv: 'vecka', en: 'week' },
  MONTHS: { no: 'måned', sv: 'månad', en: 'month' },
  YEARS: { no: 'år', sv: 'år', en: 'year' },
});
