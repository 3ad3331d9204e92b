import { CardControls } from '../../../../travel/trips/card-parts/CardControls';
import { MoveTicketButton } from '../../../../travel/trips/card-parts/MoveTicketButton';
import type { Ticket } from '../../../../travel/trips/olderTicket';
import { belongsToOtherDevice } from '../../../../travel/trips/olderTicketRules';
import type { ListCardProps } from './ListCardProps';

export const MoveOlderTicket = ({ ticket, status, onTransferTicket }: ListCardProps & { ticket: Ticket }) =>
  status === 'ACTIVE' && belongsToOtherDevice(ticket) ? (
    <CardControls>
      <MoveTicketButton onPress={() => onTransferTicket?.(ticket)} />
    </CardControls>
  ) : null;
