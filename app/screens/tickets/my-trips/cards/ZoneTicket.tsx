import { Box } from '../../../../design-system/Box';
import { ShareOutline24Icon, TicketZoneOutline24Icon } from '../../../../design-system/icons';
import { useTheme } from '../../../../design-system/OrbelProvider';
import { Text } from '../../../../design-system/Text';
import { SendToOthersType } from '../../../../travel/trips/ticketEnumerations';
import { tripTicketsOnCurrentDevice } from '../../../../travel/trips/ticketsOnThisPhone';
import type { SeasonOrZoneTrip } from '../../../../travel/trips/trip';
import { getInfoText } from '../../../../travel/trips/tripTexts';
import { myTripsScreenTexts } from '../../myTripsScreenTexts';
import type { ListCardProps } from './ListCardProps';
import { SeasonOrZoneCard } from './SeasonOrZoneCard';

/** A single ticket for zones. */
export function ZoneTicket(props: ListCardProps & { ticket: SeasonOrZoneTrip }) {
  const { colors } = useTheme();
  const { ticket, status } = props;
  const isActive = status === 'ACTIVE';
  const canBeSent = ticket.seasonAndZoneTicketInformation.sendToOthersType === SendToOthersType.TRANSFERABLE;
  return (
    <SeasonOrZoneCard
      {...props}
      icon={<TicketZoneOutline24Icon color={isActive ? 'darkBlue' : 'darkGrey'} />}
      title={getInfoText(ticket)}
      banner={isActive && canBeSent ? <CanBeSent /> : undefined}
      color={colors.darkBlue}
      trackColor={tripTicketsOnCurrentDevice(ticket) ? colors.lightBlue : colors.sky}
    />
  );
}

const CanBeSent = () => (
  <Box flexDirection="row" alignItems="center" gap={1}>
    <ShareOutline24Icon />
    <Text variant="sm" flexShrink={1}>
      {myTripsScreenTexts('ticket_can_be_transferred')}
    </Text>
  </Box>
);
