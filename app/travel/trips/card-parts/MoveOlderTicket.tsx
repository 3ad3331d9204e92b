import type { Ticket } from '../olderTicket';
import { belongsToOtherDevice, isCancelledOrExpired } from '../olderTicketRules';
import { CardControls } from './CardControls';
import { MoveTicketButton } from './MoveTicketButton';

interface MoveOlderTicketProps {
  ticket: Ticket;
  /** Lists of what is over have none. */
  onTransferTicket?: ((ticket: Ticket) => void) | undefined;
}

/** Below the card of an older ticket that another phone holds, as long as it is of use. */
export const MoveOlderTicket = ({ ticket, onTransferTicket }: MoveOlderTicketProps) =>
  onTransferTicket && belongsToOtherDevice(ticket) && !isCancelledOrExpired(ticket) ? (
    <CardControls>
      <MoveTicketButton onPress={() => onTransferTicket(ticket)} />
    </CardControls>
  ) : null;
