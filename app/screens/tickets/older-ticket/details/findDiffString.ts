import moment from 'moment-timezone';
import { olderDetailsTexts as text } from '../olderDetailsTexts';

/** The wait between two trains, for example. */
export function findDiffString(from: string, to: string): string {
  const all = moment(to).diff(moment(from), 'minutes');
  const [hours, minutes] = [Math.trunc(all / 60), all % 60];
  if (hours === 1 && minutes === 0) return `1 ${text('ticket_hours_singular')}`;
  if (hours >= 1) {
    return `${hours} ${text('ticket_waitingtime_hours_and')} ${minutes} ${text('ticket_waitingtime_minutes')}`;
  }
  return `${minutes} ${text(minutes === 1 ? 'ticket_waitingtime_minute' : 'ticket_waitingtime_minutes')}`;
}
