import type { Moment } from 'moment-timezone';

/** The backend's format for date-times, which are in Norwegian time. */
export const SERVER_DATE_FORMAT = 'YYYY-MM-DDTHH:mm:ss';

const toLocalTime = (date: Moment): string => date.clone().tz('Europe/Oslo').format(SERVER_DATE_FORMAT);

/** Norwegian time. The offset is only added in the hour that occurs twice when summer time ends. */
export function formatServerDate(date: Moment): string {
  const time = toLocalTime(date);
  const isRepeated = [-1, 1].some((hours) => toLocalTime(date.clone().add(hours, 'hours')) === time);
  return isRepeated ? date.clone().tz('Europe/Oslo').format() : time;
}
