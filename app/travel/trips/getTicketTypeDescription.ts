import type { Ticket } from './olderTicket';
import { isPeriodTicket, isSingleTicket, isZoneExtensionTicket } from './olderTicketRules';
import { ticketTexts } from './ticketTexts';

/** What kind of ticket one of the older kind is. */
export function getTicketTypeDescription(ticket: Pick<Ticket, 'ticketType'>): string {
  if (isZoneExtensionTicket(ticket)) return ticketTexts('ticket_zone_extension');
  if (isSingleTicket(ticket)) return ticketTexts('ticket_single');
  return ticketTexts(isPeriodTicket(ticket) ? 'ticket_period' : 'ticket_unknown');
}
