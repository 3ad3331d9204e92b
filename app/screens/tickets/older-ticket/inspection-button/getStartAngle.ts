import moment from 'moment-timezone';
import type { Ticket } from '../../../../travel/trips/olderTicket';
import {
  getCountdown,
  isHereAndNowTicket,
  isSingleTicket,
  isValid,
  isValidLaterToday,
} from '../../../../travel/trips/olderTicketRules';

type Unit = 'days' | 'hours' | 'minutes';

/** Draws an almost complete ring, for tickets without a countdown. */
const NOT_RUNNING = 1;

function getTotal({ validFrom, validTo }: Ticket, unit: Unit): number {
  const [from, to] = [moment(validFrom), moment(validTo)];
  return unit === 'days' ? to.startOf('day').diff(from.startOf('day'), 'days') : to.diff(from, unit);
}

/** The start angle of the ring for the remaining time. */
export function findCorrectStartAngle(ticket: Ticket, unit: Unit, remaining: number): number {
  if (!remaining) return NOT_RUNNING;
  const total = getTotal(ticket, unit);
  const elapsed = total === 0 ? 0 : 100 - (remaining / total) * 100;
  // With less than 2 % left, the arc would be a sliver, so the full ring is shown.
  return elapsed < 0 || elapsed > 98 ? 0 : 3.6 * elapsed;
}

/** The start angle of the ring that shows how much of the ticket's time is left. */
export function getStartAngle(ticket: Ticket): number {
  const isJourney = isSingleTicket(ticket) && !isHereAndNowTicket(ticket);
  if (isJourney || !isValid(ticket) || isValidLaterToday(ticket)) return NOT_RUNNING;
  const left = getCountdown(ticket, true);
  if (left.asDays() >= 1) return findCorrectStartAngle(ticket, 'days', left.asDays());
  if (left.asHours() > 1) return findCorrectStartAngle(ticket, 'hours', left.asHours());
  return findCorrectStartAngle(ticket, 'minutes', left.asMinutes());
}
