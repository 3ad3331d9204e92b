import type { Moment } from 'moment-timezone';

/** The backend's date-times, in local time. */
export const SERVER_DATE_FORMAT = 'YYYY-MM-DDTHH:mm:ss';

const toLocalTime = (date: Moment): string => date.clone().tz('Europe/Oslo').format(SERVER_DATE_FORMAT);

/** Local time, wherever the phone is. Only where two hours have one name, in October, the offset tells which is meant. */
export function formatServerDate(date: Moment): string {
  const time = toLocalTime(date);
  const isRepeated = [-1, 1].some((hours) => toLocalTime(date.clone().add(hours, 'hours')) === time);
  return isRepeated ? date.clone().tz('Europe/Oslo').format() : time;
}
