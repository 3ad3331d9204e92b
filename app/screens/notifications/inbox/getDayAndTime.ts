import moment from 'moment-timezone';
import { DateFormat, getFormattedDate } from '../../../core/formatting/DateFormat';
import { getDayOrFormattedDate } from '../../../core/formatting/days';

/** For example "I går, kl. 07:05". */
export function getDayAndTime(dateTime: string): string {
  const time = moment(dateTime);
  const day = getDayOrFormattedDate(time, DateFormat.DateShortMonth);
  return `${day}, ${getFormattedDate(time, DateFormat.TimeWithLanguagePrefix)}`;
}
