import { createTextWithBundle } from '../../core/texts/createTextWithBundle';
import type { Ticket } from './olderTicket';
import { isPeriodTicket, isSingleTicket, isZoneExtensionTicket } from './olderTicketRules';

const text = createTextWithBundle({
  ticket_zone_extension: { no: 'Soneutvidelse', sv: 'Zonutökning', en: 'Zone extension' },
  ticket_single: { no: 'Enkeltbillett', sv: 'Enkelbiljett', en: 'Single ticket' },
  ticket_period: { no: 'Periodebillett', sv: 'Periodbiljett', en: 'Season ticket' },
  ticket_unknown: { no: 'Billett', sv: 'Biljett', en: 'Ticket' },
});

/** What kind of ticket one of the older kind is. */
export function getTicketTypeDescription(ticket: Pick<Ticket, 'ticketType'>): string {
  if (isZoneExtensionTicket(ticket)) return text('ticket_zone_extension');
  if (isSingleTicket(ticket)) return text('ticket_single');
  return text(isPeriodTicket(ticket) ? 'ticket_period' : 'ticket_unknown');
}
