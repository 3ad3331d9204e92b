import { GreyLine } from '../../../../components/layout/GreyLine';
import { Box } from '../../../../design-system/Box';
import { Text } from '../../../../design-system/Text';
import type {
  ItineraryWithSeatReservation,
  LegWithSeatReservation,
} from '../../../../travel/seat-reservations/itineraryWithReservations';
import { seatCancellationTexts as text } from '../../seatCancellationTexts';
import { canCancelReservation } from './reservableDeparture';
import { SeatBookingLeg } from './SeatBookingLeg';

export interface SeatBookingActions {
  onCancelReservation: (journeyReservationId: number, legIdentifier: string) => void;
  navigateToSeatMap: (leg: LegWithSeatReservation, itinerary: ItineraryWithSeatReservation) => void;
}

/** The legs of a departure, with buttons to reserve or cancel seats. */
export function SeatBookingContainer({
  itinerary,
  onCancelReservation,
  navigateToSeatMap,
}: SeatBookingActions & { itinerary: ItineraryWithSeatReservation }) {
  const { legs, journeyReservationId } = itinerary;
  return (
    <Box style={{ marginTop: 10 }} paddingHorizontal={2} paddingBottom={2}>
      {legs.map((leg, index) => {
        const reservationCanBeCancelled = canCancelReservation(leg, itinerary);
        // Without the reservation's ID, a seat can only be cancelled on the ticket, for the whole journey.
        const cancel =
          reservationCanBeCancelled && journeyReservationId !== undefined && leg.trainJourney
            ? onCancelReservation.bind(null, journeyReservationId, leg.trainJourney.identifier)
            : undefined;
        const isLastLeg = index === legs.length - 1;
        return (
          <Box key={leg.id ?? `${leg.from} ${leg.departureScheduled}`}>
            <SeatBookingLeg
              leg={leg}
              isOnlyLeg={legs.length === 1}
              onReserveSeat={() => navigateToSeatMap(leg, itinerary)}
              onCancelReservation={cancel}
            />
            {leg.reservation && !reservationCanBeCancelled ? (
              <Text variant="sm" color="dimGrey" style={{ maxWidth: 150 }}>
                {text('not_cancelable_seat_reservation')}
              </Text>
            ) : null}
            {isLastLeg ? null : <GreyLine style={{ marginVertical: 12 }} />}
          </Box>
        );
      })}
    </Box>
  );
}
