import { colors } from '../../../components/colors';
import { Box } from '../../../design-system/Box';
import { Text } from '../../../design-system/Text';
import { NumberOfPassengers } from '../../../travel/trips/card-parts/NumberOfPassengers';
import { ProgressBar } from '../../../travel/trips/card-parts/ProgressBar';
import { TimeRemaining } from '../../../travel/trips/card-parts/TimeRemaining';
import { isTripSeasonTicket } from '../../../travel/trips/itemKinds';
import type { SeasonOrZoneTrip } from '../../../travel/trips/trip';
import { myTripsScreenTexts } from '../myTripsScreenTexts';

interface SeasonOrZoneTicketTitleWithCountdownProps {
  trip: SeasonOrZoneTrip;
  isTripCancelled: boolean;
  isActive: boolean;
  /** Called once, when the ticket expires. */
  onTicketStateChange: () => void;
}

/** The kind of season or zone ticket, and the time that is left. */
export function SeasonOrZoneTicketTitleWithCountdown({
  trip,
  isTripCancelled,
  isActive,
  onTicketStateChange,
}: SeasonOrZoneTicketTitleWithCountdownProps) {
  const isSeasonTicket = isTripSeasonTicket(trip);
  const [color, backgroundColor] = isSeasonTicket
    ? [colors.darkGreen, colors.lightGreen20]
    : [colors.darkBlueContrast, colors.lightBlue20];
  return (
    <Box gap={1}>
      <Box flexDirection="row" flexWrap="wrap" alignItems="flex-end" justifyContent="space-between" gap={1}>
        <Box flexShrink={1}>
          {trip.numberOfPassengers > 1 ? <NumberOfPassengers numberOfPassengers={trip.numberOfPassengers} /> : null}
          <Text variant="lg" fontWeight="bold" accessibilityRole="header">
            {isSeasonTicket
              ? trip.seasonAndZoneTicketInformation.ticketDescription
              : myTripsScreenTexts('single_zone_ticket')}
          </Text>
        </Box>
        {isActive && !isTripCancelled ? (
          <TimeRemaining
            validFrom={trip.earliestValidFrom}
            validTo={trip.latestValidTo}
            onTicketStateChange={onTicketStateChange}
            size="small"
          />
        ) : null}
      </Box>
      <ProgressBar
        trip={trip}
        isTripCancelled={isTripCancelled}
        isActive={isActive}
        color={color}
        backgroundColor={backgroundColor}
      />
    </Box>
  );
}
