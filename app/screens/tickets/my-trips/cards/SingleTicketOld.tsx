import { MainAppRoute } from '../../../../core/navigation/routes/MainAppRoute';
import { TicketsStackRoute } from '../../../../core/navigation/routes/TicketsStackRoute';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import { MoveOlderTicket } from '../../../../travel/trips/card-parts/MoveOlderTicket';
import { getStationsOrZones, getTicketSubText } from '../../../../travel/trips/card-parts/olderTicketLines';
import { TicketCard } from '../../../../travel/trips/card-parts/TicketCard';
import { ticketCardTexts } from '../../../../travel/trips/card-parts/ticketCardTexts';
import { getTripIcon } from '../../../../travel/trips/card-parts/tripIcon';
import type { Ticket } from '../../../../travel/trips/olderTicket';
import { hasDeviation, isExpired } from '../../../../travel/trips/olderTicketRules';
import type { ListCardProps } from './ListCardProps';

/** An older ticket for a journey. */
export function SingleTicketOld({ ticket, status, onTransferTicket, style }: ListCardProps & { ticket: Ticket }) {
  const navigation = useNavigation();
  const screen = TicketsStackRoute.TICKET_DETAILS;
  return (
    <TicketCard
      icon={getTripIcon(status === 'ACTIVE' && (ticket.legs ?? []).some(hasDeviation), isExpired(ticket))}
      title={getStationsOrZones(ticket)}
      line={status === 'CANCELLED' ? ticketCardTexts('cancelled') : getTicketSubText(ticket)}
      linkText={ticketCardTexts('travel_details')}
      onPress={() => navigation.navigate(MainAppRoute.TICKETS_STACK, { screen, params: { ticket } })}
      style={style}
    >
      <MoveOlderTicket ticket={ticket} onTransferTicket={onTransferTicket} />
    </TicketCard>
  );
}
