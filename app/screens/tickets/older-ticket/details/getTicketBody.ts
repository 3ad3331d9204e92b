import type { Ticket } from '../../../../travel/trips/olderTicket';
import { isOutOfUse, isSingleTicket, isTimeTicket } from '../../../../travel/trips/olderTicketRules';
import { InvalidPeriodTicket } from './InvalidPeriodTicket';
import { InvalidSingleTicket } from './InvalidSingleTicket';
import { Legs } from './Legs';
import { PeriodTicketDetailsBody } from './PeriodTicketDetailsBody';

/** Chooses the component for a ticket by its kind and status. */
export function getTicketBody(ticket: Ticket) {
  if (!isOutOfUse(ticket)) return isTimeTicket(ticket) ? PeriodTicketDetailsBody : Legs;
  if (isTimeTicket(ticket)) return InvalidPeriodTicket;
  return isSingleTicket(ticket) ? InvalidSingleTicket : undefined;
}
