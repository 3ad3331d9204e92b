import moment, { type Moment } from 'moment-timezone';
import { DateFormat, getFormattedDate } from '../../../core/formatting/DateFormat';
import { useRerenderEvery } from '../../../core/lifecycle/useRerenderEvery';
import { seasonTicketPurchaseTexts } from '../seasonTicketPurchaseTexts';

/** The start of a ticket as text. A start in the past means now. */
export const getDatetimeText = (time: Moment): string =>
  time.isBefore()
    ? `${getFormattedDate(moment(), DateFormat.Time)} ${seasonTicketPurchaseTexts('now')}`
    : getFormattedDate(time, DateFormat.DateTimeShortMonth);

/** Like `getDatetimeText`, but updates when the start passes while the screen is open. */
export function useDatetimeText(time: Moment): string {
  useRerenderEvery(60_000);
  return getDatetimeText(time);
}
