import type { Moment } from 'moment-timezone';
import { parseClockTime } from '../subscription/clockTime';
import { trainAlertRules } from '../trainAlertRules';

export interface HoursWindow {
  startTime: Moment;
  endTime: Moment;
}

const getMinutes = (time: Moment) => time.hour() * 60 + time.minute();
const startOfDay = () => parseClockTime('00:00');
const endOfDay = () => parseClockTime('23:59');

const isBetween2330AndMidnight = (time: Moment) =>
  getMinutes(time) >= getMinutes(endOfDay()) + 1 - trainAlertRules.shortestMinutes;
const isBetweenMidnightAnd0030 = (time: Moment) => getMinutes(time) <= trainAlertRules.shortestMinutes;

/** The arrows of a time picker can pass midnight, but the alert's hours can't. */
const stepsInto = (former: Moment, time: Moment): 'day before' | 'day after' | undefined => {
  if (time.isSame(former, 'day')) return undefined;
  return time.isBefore(former) ? 'day before' : 'day after';
};

/** Moves the end time if the new start is later. */
export function onStartTimeChanged(startTime: Moment, { startTime: former, endTime }: HoursWindow): HoursWindow {
  const step = stepsInto(former, startTime);
  if (step === 'day after') return { startTime: former, endTime };
  if (step === 'day before') return { startTime: startOfDay(), endTime };
  if (getMinutes(startTime) < getMinutes(endTime)) return { startTime, endTime };
  const newEnd = isBetween2330AndMidnight(startTime)
    ? endOfDay()
    : startTime.clone().add(trainAlertRules.shortestMinutes, 'minutes');
  return { startTime, endTime: newEnd };
}

/** Moves the start time if the new end is earlier. Midnight counts as the end of the day. */
export function onEndTimeChanged(endTime: Moment, { startTime, endTime: former }: HoursWindow): HoursWindow {
  const step = stepsInto(former, endTime);
  if (step === 'day before') return { startTime, endTime: former };
  if (step === 'day after' || getMinutes(endTime) === 0) return { startTime, endTime: endOfDay() };
  if (getMinutes(startTime) < getMinutes(endTime)) return { startTime, endTime };
  const newStart = isBetweenMidnightAnd0030(endTime)
    ? startOfDay()
    : endTime.clone().subtract(trainAlertRules.shortestMinutes, 'minutes');
  return { startTime: newStart, endTime };
}
