import { Box } from '../../../design-system/Box';
import { Text } from '../../../design-system/Text';
import { getPassengerDescription } from '../../../travel/trips/passengerDescription';
import type { Trip } from '../../../travel/trips/trip';
import { useActiveTrips } from '../../../travel/trips/trips-state/activeTrips';
import { getFromAndToForTrip, getTripTypeDescription } from '../../../travel/trips/tripTexts';
import { cancelTripTexts } from './cancelTripTexts';

const describe = (trip: Trip) =>
  `${getTripTypeDescription(trip)}: ${getFromAndToForTrip(trip)}, ${getPassengerDescription(trip)}`;

/** Lists what will be cancelled: one journey, or everything in the ticket's order. */
export function TicketsToCancel({ trip }: { trip: Trip }) {
  const activeTrips = useActiveTrips();
  const held = activeTrips.state === 'hasValue' ? activeTrips.contents.trips : [];
  const ofOrder = trip.itinerary ? [] : held.filter(({ orderId }) => orderId === trip.orderId);
  return (
    <Box gap={1}>
      {ofOrder.length > 1 ? <Text variant="sm">{cancelTripTexts('cancelled_together')}</Text> : null}
      {(ofOrder.length > 0 ? ofOrder : [trip]).map((one) => (
        <Text key={`${one.itinerary?.id} ${one.validations?.[0]?.ticketId}`} variant="md" fontWeight="bold">
          {describe(one)}
        </Text>
      ))}
    </Box>
  );
}
