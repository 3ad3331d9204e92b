import moment from 'moment-timezone';
import { DateFormat, getFormattedDate } from '../../../core/formatting/DateFormat';

/** The time of the last update: now, unless the trips come from the phone's storage. */
export const getUpdateTime = (fetchedAt?: string): string =>
  getFormattedDate(moment(fetchedAt), DateFormat.WeekdayDateTimeForTables);
