import moment from 'moment-timezone';
import { DateFormat, getFormattedDate } from '../../../core/formatting/DateFormat';
import { Box } from '../../../design-system/Box';
import { Text } from '../../../design-system/Text';
import type { SeasonOrZoneTrip } from '../../../travel/trips/trip';
import { getFromAndToForTrip } from '../../../travel/trips/tripTexts';
import { isTripExpired, isTripUpcoming } from '../../../travel/trips/tripTimes';
import { myTripsScreenTexts as text } from '../myTripsScreenTexts';
import { getSupplementProducts } from '../season-or-zone/getSupplementProducts';

/** The ticket's area, passenger and validity. The validity is left out where a countdown shows it. */
export function TicketInformation({ trip, isCancelled = false }: { trip: SeasonOrZoneTrip; isCancelled?: boolean }) {
  const { seasonAndZoneTicketInformation: product } = trip;
  const validity = isCancelled ? text('cancelled') : getValidityLine(trip);
  return (
    <Box>
      <Text variant="md">{getFromAndToForTrip(trip)}</Text>
      {getSupplementProducts(product).map((supplement) => (
        <Text key={supplement} variant="sm">{`+ ${supplement}`}</Text>
      ))}
      <Text variant="sm">{product.passengerDescription}</Text>
      {validity ? (
        <Text variant="sm" fontWeight="bold">
          {validity}
        </Text>
      ) : null}
    </Box>
  );
}

type Validity = Pick<SeasonOrZoneTrip, 'earliestValidFrom' | 'latestValidTo'>;

/** Undefined for tickets of a day or more while they are valid, and for a day after. */
export function getValidityLine(trip: Validity): string | undefined {
  const [from, to] = [moment(trip.earliestValidFrom), moment(trip.latestValidTo)];
  const format = (time: moment.Moment) => getFormattedDate(time, DateFormat.WeekdayDateMonthYearTime);
  if (isTripUpcoming(trip)) return `${text('starts')} ${format(from)}`;
  if (to.diff(moment(), 'days') >= 0 && to.diff(from, 'days') >= 1) return undefined;
  return `${text(isTripExpired(trip) ? 'expired' : 'valid_until')} ${format(to)}`;
}
