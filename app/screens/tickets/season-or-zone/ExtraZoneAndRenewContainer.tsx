import moment from 'moment-timezone';
import { DateFormat, getFormattedDate } from '../../../core/formatting/DateFormat';
import type { Navigation } from '../../../core/navigation/useNavigation';
import { Box } from '../../../design-system/Box';
import { Text } from '../../../design-system/Text';
import { isSeasonTicketTripEligibleForVovavExtraZones } from '../../../travel/trips/extraZonesEligibility';
import { canBeRenewedNow } from '../../../travel/trips/renewal/renewalRules';
import type { Trip } from '../../../travel/trips/trip';
import { isTripExpired, isTripUpcoming } from '../../../travel/trips/tripTimes';
import { myTripsScreenTexts as text } from '../myTripsScreenTexts';
import { ExtraZonesButton } from './ExtraZonesButton';
import { RenewButton } from './RenewButton';

interface ExtraZoneAndRenewContainerProps {
  trip: Trip;
  navigation: Navigation;
  isTicketOnCurrentDevice: boolean;
}

function getStatusText(trip: Trip): string {
  const format = (time: string) => getFormattedDate(moment(time), DateFormat.WeekdayDateMonthYearTime);
  if (isTripUpcoming(trip)) return `${text('starts')} ${format(trip.earliestValidFrom)}`;
  return `${text(isTripExpired(trip) ? 'expired' : 'valid_until')} ${format(trip.latestValidTo)}`;
}

/** Buttons to add zones to a season ticket or to renew it. */
export function ExtraZoneAndRenewContainer({
  trip,
  navigation,
  isTicketOnCurrentDevice,
}: ExtraZoneAndRenewContainerProps) {
  const hasExtraZones = isSeasonTicketTripEligibleForVovavExtraZones(trip);
  const isRenewable = canBeRenewedNow(trip);
  // An expired ticket can't be moved to this phone any more, but it can still be renewed.
  const mustMoveFirst = !isTicketOnCurrentDevice && !isTripExpired(trip);
  if (!hasExtraZones && !isRenewable) return null;
  const status = (
    <Text variant="sm" textAlign="center">
      {getStatusText(trip)}
    </Text>
  );
  return (
    <Box backgroundColor="white" borderWidth={1} borderColor="silver" borderRadius="md" padding={3} gap={2}>
      {hasExtraZones ? null : status}
      {hasExtraZones ? <ExtraZonesButton isDisabled={mustMoveFirst} /> : null}
      {isRenewable ? <RenewButton trip={trip} navigation={navigation} isDisabled={mustMoveFirst} /> : null}
      {hasExtraZones ? status : null}
    </Box>
  );
}
