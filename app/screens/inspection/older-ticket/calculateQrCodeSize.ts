import type { Ticket } from '../../../travel/trips/olderTicket';
import { isKolumbusTicket } from '../../../travel/trips/olderTicketRules';

/** The longest side of the QR code of a Kolumbus ticket, in dp. */
const KOLUMBUS_MAX_SIZE = 185;

/** Beside what an inspector sees of an older ticket. */
export const CONTENT_MARGIN_HORIZONTAL = 20;
const LARGEST = 200;
/** Smaller ones can't be read. */
const SMALLEST = 120;

/** The side of the code in the room that there is. */
export const calculateQrCodeSize = (available: number, ticket: Pick<Ticket, 'operator'>): number =>
  Math.max(
    Math.min(available - 5 * CONTENT_MARGIN_HORIZONTAL, isKolumbusTicket(ticket) ? KOLUMBUS_MAX_SIZE : LARGEST),
    SMALLEST,
  );
