import type { Ticket } from '../../../../travel/trips/olderTicket';
import { isTimeTicket } from '../../../../travel/trips/olderTicketRules';
import { PeriodTicketDetailsHeader } from './PeriodTicketDetailsHeader';
import { SingleTicketDetailsHeader } from './SingleTicketDetailsHeader';

export const getTicketHeader = (ticket: Ticket) =>
  isTimeTicket(ticket) ? PeriodTicketDetailsHeader : SingleTicketDetailsHeader;
