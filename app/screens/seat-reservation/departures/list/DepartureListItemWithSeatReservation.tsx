import { Box } from '../../../../design-system/Box';
import { StaticCard } from '../../../../design-system/StaticCard';
import { Text } from '../../../../design-system/Text';
import type {
  ItineraryMainMessage,
  ItineraryWithSeatReservation,
} from '../../../../travel/seat-reservations/itineraryWithReservations';
import { DepartureItemContent } from './DepartureItemContent';
import { allowsReservation, getDepartureNotBookableText } from './reservableDeparture';
import { type SeatBookingActions, SeatBookingContainer } from './SeatBookingContainer';

function StatusBanner({ messageContent }: { messageContent: ItineraryMainMessage | undefined }) {
  if (!messageContent?.message) return null;
  return (
    <Box
      paddingHorizontal={2}
      paddingVertical={1}
      borderTopLeftRadius="md"
      borderTopRightRadius="md"
      style={{ backgroundColor: messageContent.backgroundColor }}
    >
      <Text variant="sm" fontWeight="bold" style={{ color: messageContent.textColor }}>
        {messageContent.message}
      </Text>
    </Box>
  );
}

/** A departure with its seats; grey when none can be reserved on it. */
export function DepartureListItemWithSeatReservation({
  itinerary,
  ...actions
}: SeatBookingActions & { itinerary: ItineraryWithSeatReservation }) {
  const { hasReservation, mainMessage, reservationStatus } = itinerary;
  const isOpen = allowsReservation(itinerary);
  return (
    <StaticCard
      colorScheme={isOpen ? 'white' : 'grey'}
      borderColor="platinum"
      padding={0}
      marginHorizontal={3}
      marginBottom={2}
    >
      <StatusBanner messageContent={mainMessage} />
      <DepartureItemContent isAccessible itinerary={itinerary} />
      {hasReservation || isOpen ? (
        <SeatBookingContainer itinerary={itinerary} {...actions} />
      ) : (
        <Text variant="sm" color="dimGrey" style={{ marginVertical: 12, marginHorizontal: 18 }}>
          {getDepartureNotBookableText(reservationStatus)}
        </Text>
      )}
    </StaticCard>
  );
}
