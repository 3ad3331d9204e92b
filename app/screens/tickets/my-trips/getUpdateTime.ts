import moment from 'moment-timezone';
import { DateFormat, getFormattedDate } from '../../../core/formatting/DateFormat';

/** How the lists tell when they were last updated: now, unless they show what the phone remembers. */
export const getUpdateTime = (fetchedAt?: string): string =>
  getFormattedDate(moment(fetchedAt), DateFormat.WeekdayDateTimeForTables);
