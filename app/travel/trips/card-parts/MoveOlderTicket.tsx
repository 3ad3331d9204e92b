import type { Ticket } from '../olderTicket';
import { belongsToOtherDevice, isCancelledOrExpired } from '../olderTicketRules';
import { CardControls } from './CardControls';
import { MoveTicketButton } from './MoveTicketButton';

interface MoveOlderTicketProps {
  ticket: Ticket;
  /** Left out in lists of past tickets. */
  onTransferTicket?: ((ticket: Ticket) => void) | undefined;
}

/** Shown while an older ticket on another phone can still be used. */
export const MoveOlderTicket = ({ ticket, onTransferTicket }: MoveOlderTicketProps) =>
  onTransferTicket && belongsToOtherDevice(ticket) && !isCancelledOrExpired(ticket) ? (
    <CardControls>
      <MoveTicketButton onPress={() => onTransferTicket(ticket)} />
    </CardControls>
  ) : null;
