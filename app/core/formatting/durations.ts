import moment, { type Moment, type Duration as Span } from 'moment-timezone';
import { leftPad } from '../texts/leftPad';
import type { Duration } from './Duration';
import { dateTexts, ticketDurationTexts } from './dateTexts';

const hoursAndMinutes = (hours: number, minutes: number) =>
  `${hours} ${dateTexts('hour')} ${minutes} ${dateTexts('minutes')}`;

/** A journey's duration. Days are shown as hours. */
export function renderDuration(duration?: Duration): string {
  if (!duration) return '';
  const { days, hours, minutes } = duration;
  if (days === 0 && hours < 1) return `${minutes} ${dateTexts('minutes')}`;
  if (days === 0 && hours === 1 && minutes === 0) return `60 ${dateTexts('minutes')}`;
  return hoursAndMinutes(days * 24 + hours, minutes);
}

/** Adds field by field without carrying over: 40 + 40 minutes are 80 minutes. */
export const addDurations = (one: Duration, other: Duration): Duration => ({
  days: one.days + other.days,
  hours: one.hours + other.hours,
  minutes: one.minutes + other.minutes,
});

export const durationToMinutes = ({ days, hours, minutes }: Duration) => days * 1440 + hours * 60 + minutes;

export function formatToHoursAndMinutes(minutes: number): string {
  const hours = Math.floor(minutes / 60);
  return minutes % 60 > 0 ? hoursAndMinutes(hours, minutes % 60) : `${hours} ${dateTexts('fullhour')}`;
}

export const getAbsoluteDiff = (one: Moment, other: Moment) => moment.duration(Math.abs(one.diff(other)));

export const durationIsMoreThan24Hours = (span: Span) => span.asDays() > 1;

/** A ticket's remaining time: as a clock on the last day, in hours on the day before, otherwise in whole days. */
export function stringFormatDiff(span: Span): string {
  const days = span.asDays();
  if (days < 1) return [span.hours(), span.minutes(), span.seconds()].map(leftPad).join(':');
  if (days < 2) {
    const hours = ticketDurationTexts(span.hours() === 1 ? 'ticket_hours_singular' : 'ticket_hours_plural');
    return `1 ${ticketDurationTexts('ticket_day')} ${span.hours()} ${hours}`;
  }
  // Counts calendar days, since a day is 23 or 25 hours long when the clocks change.
  const now = moment();
  const calendarDays = Math.max(now.clone().add(span).diff(now, 'days'), 2);
  return `${calendarDays} ${ticketDurationTexts('ticket_days')}`;
}
