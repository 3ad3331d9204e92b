import moment, { type Moment } from 'moment-timezone';
import { DateFormat, getFormattedDate } from '../../../core/formatting/DateFormat';
import { seasonTicketPurchaseTexts } from '../seasonTicketPurchaseTexts';

/** When a ticket begins. A start that has passed is now. */
export const getDatetimeText = (time: Moment): string =>
  time.isBefore()
    ? `${getFormattedDate(moment(), DateFormat.Time)} ${seasonTicketPurchaseTexts('now')}`
    : getFormattedDate(time, DateFormat.DateTimeShortMonth);
