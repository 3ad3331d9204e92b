import { TicketPeriodOutline24Icon } from '../../../../design-system/icons';
import { useTheme } from '../../../../design-system/OrbelProvider';
import { tripTicketsOnCurrentDevice } from '../../../../travel/trips/ticketsOnThisPhone';
import type { SeasonOrZoneTrip } from '../../../../travel/trips/trip';
import type { ListCardProps } from './ListCardProps';
import { SeasonOrZoneCard } from './SeasonOrZoneCard';

export function SeasonTicket(props: ListCardProps & { ticket: SeasonOrZoneTrip }) {
  const { colors } = useTheme();
  const { ticket, status } = props;
  return (
    <SeasonOrZoneCard
      {...props}
      icon={<TicketPeriodOutline24Icon color={status === 'ACTIVE' ? 'darkTeal' : 'darkGrey'} />}
      title={ticket.seasonAndZoneTicketInformation.ticketDescription}
      color={colors.darkTeal}
      trackColor={tripTicketsOnCurrentDevice(ticket) ? colors.seaMist : colors.greenHaze}
    />
  );
}
