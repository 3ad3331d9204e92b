import moment from 'moment-timezone';
import type { Ticket } from '../../../../travel/trips/olderTicket';
import {
  belongsToOtherDevice,
  isCancelledOrExpired,
  isSingleTicket,
  isTimeTicket,
  isVovavTicket,
} from '../../../../travel/trips/olderTicketRules';
import { InvalidPeriodTicket } from './InvalidPeriodTicket';
import { InvalidSingleTicket } from './InvalidSingleTicket';
import { Legs } from './Legs';
import { PeriodTicketDetailsBody } from './PeriodTicketDetailsBody';

/** How long the journey of a ticket that is over can still be looked up. */
const HOURS = 5;

/** Nobody will travel with it from this phone any more. */
export function isOutOfUse(ticket: Ticket): boolean {
  if (!isCancelledOrExpired(ticket) && !belongsToOtherDevice(ticket)) return false;
  const arrival = ticket.legs?.at(-1)?.arrivalTime;
  return isVovavTicket(ticket) || (arrival !== undefined && moment().diff(moment(arrival), 'hours') >= HOURS);
}

/** What shows a ticket of its kind, and what has become of it. */
export function getTicketBody(ticket: Ticket) {
  if (!isOutOfUse(ticket)) return isTimeTicket(ticket) ? PeriodTicketDetailsBody : Legs;
  if (isTimeTicket(ticket)) return InvalidPeriodTicket;
  return isSingleTicket(ticket) ? InvalidSingleTicket : undefined;
}
