import type { Moment } from 'moment-timezone';
import { homeMenuTexts } from './timeRemainingTexts';

/** The time between two moments in the largest whole unit; months also have the remaining days. */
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
