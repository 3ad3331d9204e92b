import moment from 'moment-timezone';
import { useRerenderEvery } from '../../../core/lifecycle/useRerenderEvery';
import { BaseCard } from '../../../design-system/BaseCard';
import { Box } from '../../../design-system/Box';
import { getCardStyles } from '../../../design-system/base/cardStyles';
import { PressArea } from '../../../design-system/base/PressArea';
import { ChangeDirectionOutline18Icon } from '../../../design-system/icons';
import { Text } from '../../../design-system/Text';
import type { JourneyReservation } from '../../../travel/seat-reservations/seatReservationData';
import { getTimeRemainingText } from '../../../travel/trips/getTimeRemainingText';
import type { SeasonOrZoneTrip } from '../../../travel/trips/trip';
import { getReservationsOfToday } from '../on-ticket/getReservationsOfToday';
import { seatReservationRules } from '../seatReservationRules';
import { seatReservationTexts as text } from '../seatReservationTexts';
import { ReservationBars } from './ReservationBars';
import { SeatCardHead } from './SeatCardHead';
import { SeatReservationItemsButton } from './SeatReservationItemsButton';

interface SeatReservationCardProps {
  trip: SeasonOrZoneTrip;
  /** Undefined while the reservations are unknown. */
  journeyReservations: JourneyReservation[] | undefined;
  navigateToSeatDepartures: () => void;
}

/** Shows how many of today's journeys have a seat. The card opens the departures, the seats below open the ticket. */
export function SeatReservationCard({ trip, journeyReservations, navigateToSeatDepartures }: SeatReservationCardProps) {
  useRerenderEvery(60_000);
  const { from = '', to = '' } = trip.seasonAndZoneTicketInformation;
  const today = getReservationsOfToday(journeyReservations ?? []);
  const reservedLegs = today.flatMap(({ legs }) => legs).filter(({ reservation }) => reservation);
  const counter = journeyReservations
    ? `${today.length}/${seatReservationRules.seatsADay} ${text('seat_reserved_today')}`
    : '';
  const remaining = getTimeRemainingText(moment(trip.latestValidTo), moment());
  const hasStrip = reservedLegs.length > 0;
  const spoken = [text('seat_reservation_header'), `${from} ${to}`, remaining, counter, text('choose_departure')];
  return (
    <Box>
      <PressArea
        accessibilityRole="button"
        accessibilityLabel={spoken.filter(Boolean).join('. ')}
        onPress={navigateToSeatDepartures}
        radius="md"
      >
        {(isPressed) => (
          <BaseCard
            {...getCardStyles({ variant: 'floating', isPressed, isDisabled: false }).container}
            {...(hasStrip && { borderBottomLeftRadius: 'none', borderBottomRightRadius: 'none' })}
          >
            <SeatCardHead>
              <Box flexDirection="row" flexWrap="wrap" alignItems="center" gap={1}>
                <Text variant="xs">{from}</Text>
                <ChangeDirectionOutline18Icon />
                <Text variant="xs">{to}</Text>
              </Box>
            </SeatCardHead>
            <Box flexDirection="row" flexWrap="wrap" justifyContent="space-between" gap={2} paddingTop={2}>
              <Text variant="sm">{counter}</Text>
              <Text variant="sm">{remaining}</Text>
            </Box>
            {journeyReservations ? <ReservationBars count={today.length} /> : null}
          </BaseCard>
        )}
      </PressArea>
      {hasStrip ? <SeatReservationItemsButton trip={trip} legs={reservedLegs} /> : null}
    </Box>
  );
}
