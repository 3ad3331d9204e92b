import type { Ticket } from './olderTicket';
import { isPeriodTicket, isSingleTicket, isZoneExtensionTicket } from './olderTicketRules';
import { ticketTexts } from './ticketTexts';

/** The kind of an older ticket, in words. */
export function getTicketTypeDescription(ticket: Pick<Ticket, 'ticketType'>): string {
  if (isZoneExtensionTicket(ticket)) return ticketTexts('ticket_zone_extension');
  if (isSingleTicket(ticket)) return ticketTexts('ticket_single');
  return ticketTexts(isPeriodTicket(ticket) ? 'ticket_period' : 'ticket_unknown');
}
