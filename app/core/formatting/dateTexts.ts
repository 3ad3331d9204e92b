import { createTextWithBundle } from '../texts/createTextWithBundle';

export const dateTexts = createTextWithBundle({
  minutes: { no: 'min', sv: 'min', en: 'min' },
  hour: { no: 't', sv: 't', en: 'h' },
  fullhour: { no: 'time', sv: 'time', en: 'hour' },
  today: { no: 'I dag', sv: 'Idag', en: 'Today' },
  tomorrow: { no: 'I morgen', sv: 'I morgon', en: 'Tomorrow' },
  yesterday: { no: 'I går', sv: 'I går', en: 'Yesterday' },
  today_format: { no: '[I dag]', sv: '[Idag]', en: '[Today]' },
  tomorrow_format: { no: '[I morgen]', sv: '[I morgon]', en: '[Tomorrow]' },
  yesterday_format: { no: '[I går]', sv: '[I går]', en: '[Yesterday]' },
  time_prefix: { no: 'kl.', sv: 'kl.', en: 'at' },
  days_left: { no: 'dager', sv: 'dagar', en: 'days' },
  now: { no: 'Nå', sv: 'Nu', en: 'Now' },
  in: { no: 'Om', sv: 'Om', en: 'In' },
});

/** The words in which tickets count what is left of them. */
export const ticketDurationTexts = createTextWithBundle({
  ticket_day: { no: 'dag', sv: 'dag', en: 'day' },
  ticket_days: { no: 'dager', sv: 'dagar', en: 'days' },
  ticket_hours_singular: { no: 'time', sv: 'timme', en: 'hour' },
  ticket_hours_plural: { no: 'timer', sv: 'timmar', en: 'hours' },
});
