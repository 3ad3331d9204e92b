import { TicketsStackRoute } from '../../../../core/navigation/routes/TicketsStackRoute';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import { Box } from '../../../../design-system/Box';
import { TicketZoneOutline24Icon } from '../../../../design-system/icons';
import { PressableCard } from '../../../../design-system/PressableCard';
import { Text } from '../../../../design-system/Text';
import { myTripsScreenTexts } from '../../myTripsScreenTexts';
import type { TransferredTrip } from './fetchTransferredTrips';

export function TransferredZoneTicket({ trip }: { trip: TransferredTrip }) {
  const navigation = useNavigation();
  const open = () => navigation.navigate(TicketsStackRoute.TRANSFERRED_TICKET_DETAILS, { transferredTrip: trip });
  return (
    <Box marginHorizontal={3} marginBottom={2}>
      <PressableCard variant="floating" onPress={open}>
        <Box flexDirection="row" alignItems="center" gap={1}>
          <TicketZoneOutline24Icon color="darkGrey" />
          <Text variant="md" fontWeight="bold" flex={1}>
            {trip.zones}
          </Text>
        </Box>
        <Box height={6} borderRadius="sm" backgroundColor="osloGrey" marginVertical={1} />
        <Text variant="xs">{myTripsScreenTexts('ticket_picked_up_by_another_user')}</Text>
      </PressableCard>
    </Box>
  );
}
