import moment from 'moment-timezone';
import { DateFormat, getFormattedDate } from '../../../../core/formatting/DateFormat';

/** For example "tirsdag 22. des kl. 14:30". */
export const formatTime = (time: string) => getFormattedDate(moment(time), DateFormat.WeekdayDateTimeForTables);
