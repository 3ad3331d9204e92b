import { CardControls } from '../../card-parts/CardControls';
import { MoveTicketButton } from '../../card-parts/MoveTicketButton';
import type { Ticket } from '../../model/olderTicket';
import { belongsToOtherDevice } from '../../model/olderTicketRules';
import type { CardProps } from './CardProps';

export const MoveOlderTicket = ({ ticket, status, onTransferTicket }: CardProps & { ticket: Ticket }) =>
  status === 'ACTIVE' && belongsToOtherDevice(ticket) ? (
    <CardControls>
      <MoveTicketButton onPress={() => onTransferTicket?.(ticket)} />
    </CardControls>
  ) : null;
