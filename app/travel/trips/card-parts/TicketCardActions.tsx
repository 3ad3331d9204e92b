import { isReceivedTicketAndNotActiveOrExpired } from '../isReceivedTicketAndNotActiveOrExpired';
import { canMoveHere } from '../ticketsOnThisPhone';
import type { Trip } from '../trip';
import { ActivateReceivedTicketButton } from './ActivateReceivedTicketButton';
import { CardControls } from './CardControls';
import { MoveTicketButton } from './MoveTicketButton';

interface TicketCardActionsProps {
  trip: Trip;
  onTransferTicket?: ((trip: Trip) => void) | undefined;
}

/** What can be done with a ticket that can't be shown yet. */
export function TicketCardActions({ trip, onTransferTicket }: TicketCardActionsProps) {
  const canStart = isReceivedTicketAndNotActiveOrExpired(trip);
  const canMove = canMoveHere(trip);
  if (!canStart && !canMove) return null;
  return (
    <CardControls>
      {canStart ? <ActivateReceivedTicketButton trip={trip} /> : null}
      {canMove ? <MoveTicketButton onPress={() => onTransferTicket?.(trip)} /> : null}
    </CardControls>
  );
}
