import moment from 'moment-timezone';
import { getDayOrFormattedDate } from '../../../core/formatting/days';
import { useRerenderEvery } from '../../../core/lifecycle/useRerenderEvery';
import { Badge } from '../../../design-system/Badge';
import { Button } from '../../../design-system/Button';
import { StaticCard } from '../../../design-system/StaticCard';
import { Text } from '../../../design-system/Text';
import type { JourneyReservation, JourneyReservationLeg } from '../../../travel/seat-reservations/seatReservationData';
import { seatCancellationTexts as text } from '../seatCancellationTexts';
import { Reservations } from './Reservations';

interface ActiveSeatReservationItemProps {
  reservation: JourneyReservation;
  width: number;
  isCancelling: boolean;
  onCancelReservation: (reservationId: number) => void;
}

const hasReservedMoreThanOneLeg = (legs: JourneyReservationLeg[]) =>
  legs.filter(({ reservation }) => reservation).length > 1;

export function ActiveSeatReservationItem({
  reservation: { id, departureTime, cancellableAfterDeparture, legs },
  width,
  isCancelling,
  onCancelReservation,
}: ActiveSeatReservationItemProps) {
  useRerenderEvery(60_000); // updates "today" and "tomorrow", and removes the cancel button after departure
  const departure = moment(departureTime);
  return (
    <StaticCard colorScheme="white" width={width}>
      <Badge colorScheme="light-green" alignSelf="flex-end">
        {getDayOrFormattedDate(departure)}
      </Badge>
      <Reservations legs={legs} />
      {!cancellableAfterDeparture && moment().isAfter(departure) ? (
        <Text variant="sm" fontStyle="italic">
          {text('not_cancelable_seat_reservation')}
        </Text>
      ) : (
        <Button
          variant="secondary"
          size="md"
          isLoading={isCancelling}
          accessibilityLabel={text(
            hasReservedMoreThanOneLeg(legs)
              ? 'cancel_accessibility_label_for_multiple_legs'
              : 'cancel_reservation_accessibility_label_for_single_leg',
          )}
          onPress={() => onCancelReservation(id)}
        >
          {text('cancel_reservation')}
        </Button>
      )}
    </StaticCard>
  );
}
