import type { Moment } from 'moment-timezone';
import { createTextWithBundle } from '../../core/texts/createTextWithBundle';

type Count = (count: number) => string;
const count =
  (one: string, more: string): Count =>
  (number) =>
    `${number} ${number === 1 ? one : more}`;

export const homeMenuTexts = createTextWithBundle({
  and: { no: 'og', sv: 'och', en: 'and' },
  months: { no: count('måned', 'måneder'), sv: count('månad', 'månader'), en: count('month', 'months') },
  months_remaining: {
    no: count('måned igjen', 'måneder igjen'),
    sv: count('månad kvar', 'månader kvar'),
    en: count('month left', 'months left'),
  },
  days_remaining: {
    no: count('dag igjen', 'dager igjen'),
    sv: count('dag kvar', 'dagar kvar'),
    en: count('day left', 'days left'),
  },
  hours_remaining: {
    no: count('time igjen', 'timer igjen'),
    sv: count('timme kvar', 'timmar kvar'),
    en: count('hour left', 'hours left'),
  },
  minutes_remaining: {
    no: count('minutt igjen', 'minutter igjen'),
    sv: count('minut kvar', 'minuter kvar'),
    en: count('minute left', 'minutes left'),
  },
  under_a_minute_remaining: {
    no: count('sekund igjen', 'sekunder igjen'),
    sv: count('sekund kvar', 'sekunder kvar'),
    en: count('second left', 'seconds left'),
  },
});

/** How long something lasts from a moment on, in its largest whole unit; months tell their last days, too. */
export function getTimeRemainingText(to: Moment, from: Moment): string {
  const months = to.diff(from, 'months');
  if (months >= 1) {
    const days = to.diff(from.clone().add(months, 'months'), 'days');
    if (days === 0) return homeMenuTexts('months_remaining')(months);
    return `${homeMenuTexts('months')(months)} ${homeMenuTexts('and')} ${homeMenuTexts('days_remaining')(days)}`;
  }
  const [days, hours, minutes] = [to.diff(from, 'days'), to.diff(from, 'hours'), to.diff(from, 'minutes')];
  if (days >= 1) return homeMenuTexts('days_remaining')(days);
  if (hours >= 1) return homeMenuTexts('hours_remaining')(hours);
  if (minutes >= 1) return homeMenuTexts('minutes_remaining')(minutes);
  return homeMenuTexts('under_a_minute_remaining')(to.diff(from, 'seconds'));
}
