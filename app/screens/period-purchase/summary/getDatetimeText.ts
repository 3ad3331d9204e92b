import moment, { type Moment } from 'moment-timezone';
import { DateFormat, getFormattedDate } from '../../../core/formatting/DateFormat';
import { useRedraw } from '../../../core/lifecycle/useRedraw';
import { seasonTicketPurchaseTexts } from '../seasonTicketPurchaseTexts';

/** When a ticket begins. A start that has passed is now. */
export const getDatetimeText = (time: Moment): string =>
  time.isBefore()
    ? `${getFormattedDate(moment(), DateFormat.Time)} ${seasonTicketPurchaseTexts('now')}`
    : getFormattedDate(time, DateFormat.DateTimeShortMonth);

/** The same for a summary, which may be left open until the start has passed. */
export function useDatetimeText(time: Moment): string {
  useRedraw(60_000);
  return getDatetimeText(time);
}
