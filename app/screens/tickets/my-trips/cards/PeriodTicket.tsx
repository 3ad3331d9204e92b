import { TicketsStackRoute } from '../../../../core/navigation/routes/TicketsStackRoute';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import { TicketPeriodOutline24Icon } from '../../../../design-system/icons';
import { MoveOlderTicket } from '../../../../travel/trips/card-parts/MoveOlderTicket';
import { getStationsOrZones, getTicketSubText } from '../../../../travel/trips/card-parts/olderTicketLines';
import { ProgressBarTicket } from '../../../../travel/trips/card-parts/ProgressBarTicket';
import { RenewTicketButtonOld } from '../../../../travel/trips/card-parts/renewTicketButtons';
import { TicketCard } from '../../../../travel/trips/card-parts/TicketCard';
import { ticketCardTexts } from '../../../../travel/trips/card-parts/ticketCardTexts';
import type { Ticket } from '../../../../travel/trips/olderTicket';
import { isExpired } from '../../../../travel/trips/olderTicketRules';
import type { ListCardProps } from './ListCardProps';

/** A season ticket of the older kind. */
export function PeriodTicket({ ticket, status, onTransferTicket, style }: ListCardProps & { ticket: Ticket }) {
  const navigation = useNavigation();
  const isCancelled = status === 'CANCELLED';
  return (
    <TicketCard
      icon={<TicketPeriodOutline24Icon color={isExpired(ticket) ? 'darkGrey' : 'darkTeal'} />}
      title={getStationsOrZones(ticket)}
      middle={<ProgressBarTicket ticket={ticket} isTicketCancelled={isCancelled} />}
      line={isCancelled ? ticketCardTexts('cancelled') : getTicketSubText(ticket)}
      linkText={ticketCardTexts('ticket_details')}
      onPress={() => navigation.navigate(TicketsStackRoute.PERIOD_TICKET_DETAILS, { ticket })}
      style={style}
    >
      <MoveOlderTicket ticket={ticket} onTransferTicket={onTransferTicket} />
      {isCancelled ? null : <RenewTicketButtonOld ticket={ticket} />}
    </TicketCard>
  );
}
