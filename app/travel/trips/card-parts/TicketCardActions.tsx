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

/** For a ticket that can't be shown yet: starts it or moves it to this phone. */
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
