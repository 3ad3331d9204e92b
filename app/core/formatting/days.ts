import moment, { type Moment, type MomentInput } from 'moment-timezone';
import { DateFormat, getFormattedDate } from './DateFormat';
import { dateTexts } from './dateTexts';

export const isSameDay = (one: Moment, other: Moment) => one.isSame(other, 'day');
export const isToday = (date: Moment) => isSameDay(moment(), date);
export const isTomorrow = (date: Moment) => isSameDay(moment().add(1, 'day'), date);
export const isYesterday = (date: Moment) => isSameDay(moment().subtract(1, 'day'), date);
export const isWeekend = (date: Moment) => date.isoWeekday() >= 6;

export function getDayOrFormattedDate(date: Moment, format: DateFormat = DateFormat.Date): string {
  if (isToday(date)) return dateTexts('today');
  if (isTomorrow(date)) return dateTexts('tomorrow');
  return isYesterday(date) ? dateTexts('yesterday') : getFormattedDate(date, format);
}

/** Text for a departure's badge: "now" once it has passed, then today, tomorrow, or the number of days. */
export function getTimeUntilDepartureText(departure: Moment): string | undefined {
  const days = departure.diff(moment().startOf('day'), 'days');
  if (days > 1) return `${dateTexts('in')} ${days} ${dateTexts('days_left')}`;
  if (isTomorrow(departure)) return dateTexts('tomorrow');
  if (departure.isBefore(moment())) return dateTexts('now');
  return isToday(departure) ? dateTexts('today') : undefined;
}

/** For example "three minutes ago". */
export const getRelativeTimeSinceNow = (time: MomentInput) => moment(time).fromNow();

export interface CalendarDay {
  date: Moment;
  bookable: boolean;
  active: boolean;
}

/** Lists the days of whole weeks, from the current week to the week of the last bookable day. */
export function decorateDays(selected: Moment, firstBookable: Moment, lastBookable: Moment): CalendarDay[] {
  const days: CalendarDay[] = [];
  const end = lastBookable.clone().endOf('isoWeek');
  for (let date = moment().startOf('isoWeek'); date.isSameOrBefore(end); date = date.clone().add(1, 'day')) {
    days.push({
      date,
      bookable: date.isBetween(firstBookable, lastBookable, 'day', '[]'),
      active: isSameDay(date, selected),
    });
  }
  return days;
}
