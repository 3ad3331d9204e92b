import { createTextWithBundle } from '../texts/createTextWithBundle';
import { timeWords } from '../texts/timeWords';

export const dateTexts = createTextWithBundle({
  minutes: timeWords.min,
  hour: { no: 't', sv: 't', en: 'h' },
  fullhour: { no: 'time', sv: 'time', en: 'hour' },
  today: { no: 'I dag', sv: 'Idag', en: 'Today' },
  tomorrow: { no: 'I morgen', sv: 'I morgon', en: 'Tomorrow' },
  yesterday: { no: 'I går', sv: 'I går', en: 'Yesterday' },
  today_format: { no: '[I dag]', sv: '[Idag]', en: '[Today]' },
  tomorrow_format: { no: '[I morgen]', sv: '[I morgon]', en: '[Tomorrow]' },
  yesterday_format: { no: '[I går]', sv: '[I går]', en: '[Yesterday]' },
  time_prefix: { no: 'kl.', sv: 'kl.', en: 'at' },
  days_left: timeWords.days,
  now: timeWords.now,
  in: { no: 'Om', sv: 'Om', en: 'In' },
});

/** Words for a ticket's remaining time. */
export const ticketDurationTexts = createTextWithBundle({
  ticket_day: timeWords.day,
  ticket_days: timeWords.days,
  ticket_hours_singular: timeWords.hour,
  ticket_hours_plural: timeWords.hours,
});
