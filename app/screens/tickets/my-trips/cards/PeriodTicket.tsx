import { TicketsStackRoute } from '../../../../core/navigation/routes/TicketsStackRoute';
import { isToCome } from '../../../../core/navigation/screensToCome';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import { TicketPeriodOutline24Icon } from '../../../../design-system/icons';
import { useTheme } from '../../../../design-system/OrbelProvider';
import { getStationsOrZones, getTicketSubText } from '../../../../travel/trips/card-parts/olderTicketLines';
import { ProgressBar } from '../../../../travel/trips/card-parts/ProgressBar';
import { TicketCard } from '../../../../travel/trips/card-parts/TicketCard';
import { ticketCardTexts } from '../../../../travel/trips/card-parts/ticketCardTexts';
import type { Ticket } from '../../../../travel/trips/olderTicket';
import { belongsToOtherDevice, isExpired, isValid } from '../../../../travel/trips/olderTicketRules';
import type { CardProps } from './CardProps';
import { MoveOlderTicket } from './MoveOlderTicket';

/** A season ticket of the older kind. */
export function PeriodTicket({ ticket, status, onTransferTicket, style }: CardProps & { ticket: Ticket }) {
  const navigation = useNavigation();
  const { colors } = useTheme();
  const isCancelled = status === 'CANCELLED';
  return (
    <TicketCard
      icon={<TicketPeriodOutline24Icon color={isExpired(ticket) ? 'darkGrey' : 'darkTeal'} />}
      title={getStationsOrZones(ticket)}
      middle={
        <ProgressBar
          trip={{ earliestValidFrom: ticket.validFrom, latestValidTo: ticket.validTo }}
          isTripCancelled={isCancelled}
          isActive={isValid(ticket) && !belongsToOtherDevice(ticket)}
          backgroundColor={colors.seaMist}
        />
      }
      line={isCancelled ? ticketCardTexts('cancelled') : getTicketSubText(ticket)}
      linkText={ticketCardTexts('ticket_details')}
      onPress={
        isToCome('PeriodTicketDetails')
          ? undefined
          : () => navigation.navigate(TicketsStackRoute.PERIOD_TICKET_DETAILS, { ticket })
      }
      style={style}
    >
      <MoveOlderTicket ticket={ticket} status={status} onTransferTicket={onTransferTicket} />
    </TicketCard>
  );
}
