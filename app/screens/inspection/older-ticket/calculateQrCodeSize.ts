import type { Ticket } from '../../../travel/trips/olderTicket';
import { isKolumbusTicket } from '../../../travel/trips/olderTicketRules';

/** Maximum side length of a Kolumbus ticket's QR code, in dp. */
const KOLUMBUS_MAX_SIZE = 185;

/** Horizontal margin around the content of an older ticket. */
export const CONTENT_MARGIN_HORIZONTAL = 20;
const LARGEST = 200;
/** Scanners can't read smaller codes. */
const SMALLEST = 120;

export const calculateQrCodeSize = (available: number, ticket: Pick<Ticket, 'operator'>): number =>
  Math.max(
    Math.min(available - 5 * CONTENT_MARGIN_HORIZONTAL, isKolumbusTicket(ticket) ? KOLUMBUS_MAX_SIZE : LARGEST),
    SMALLEST,
  );
