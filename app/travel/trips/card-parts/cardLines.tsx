import moment from 'moment-timezone';
import { DateFormat, getFormattedDate } from '../../../core/formatting/DateFormat';
import { getDayOrFormattedDate, isToday, isTomorrow } from '../../../core/formatting/days';
import { useRerenderEvery } from '../../../core/lifecycle/useRerenderEvery';
import { OldValue } from '../../../design-system/OldValue';
import { Text } from '../../../design-system/Text';
import { vehicleStatusTexts } from '../../itineraries/vehicleStatusTexts';
import { isCancelled as hasCancelledRide, isFullyCancelled } from '../../legs/itineraryPredicates';
import type { Trip } from '../trip';
import { getTripEnd, isTripActive, isTripActiveToday, isTripExpired, isTripUpcoming } from '../tripTimes';
import { ticketCardTexts as text } from './ticketCardTexts';

const formatted = (time: string, format: DateFormat) => getFormattedDate(moment(time), format);

/** For example "Gyldig til 31. mars 2026, kl. 23:59". */
export function getValidityText(trip: Trip): string {
  if (isTripUpcoming(trip))
    return `${text('starts')} ${formatted(trip.earliestValidFrom, DateFormat.DateMonthYearTime)}`;
  if (isTripExpired(trip)) return text('expired');
  return `${text('valid_until')} ${formatted(trip.latestValidTo, DateFormat.DateMonthYearTime)}`;
}

/** "i dag" or "i morgen"; nothing for any other day. */
function getNearDay(time: string): string | undefined {
  const date = moment(time);
  return isToday(date) || isTomorrow(date) ? getDayOrFormattedDate(date).toLowerCase() : undefined;
}

/** A journey whose rides were all cancelled doesn't count as completed. */
const isCompleted = (trip: Trip) => isTripExpired(trip) && !(trip.itinerary && isFullyCancelled(trip.itinerary));

export function getSingleTripValidityText(trip: Trip, hasNearDays = false): string {
  if (isCompleted(trip))
    return `${text('completed')} ${getFormattedDate(getTripEnd(trip), DateFormat.DateMonthYearTime)}`;
  const { earliestValidFrom: departure } = trip;
  const nearDay = hasNearDays && getNearDay(departure);
  return nearDay
    ? `${text('departure')} ${nearDay}, ${formatted(departure, DateFormat.TimeWithLanguagePrefix)}`
    : `${text('departure')} ${formatted(departure, DateFormat.DateMonthYearTime)}`;
}

export function isSingleTripDelayedAtLeastOneMinute({ itinerary }: Trip): boolean {
  const scheduled = itinerary?.legs[0]?.departureScheduled;
  if (!itinerary?.departureTime || !scheduled) return false;
  return moment(itinerary.departureTime).diff(moment(scheduled), 'minutes') >= 1;
}

/** " Innstilt" if any ride is cancelled, else empty. */
function getCancelledRidesText({ itinerary }: Pick<Trip, 'itinerary'>): string {
  if (!itinerary || !hasCancelledRide(itinerary)) return '';
  return ` ${vehicleStatusTexts(isFullyCancelled(itinerary) ? 'cancelled' : 'partially_cancelled')}`;
}

function CancelledRides(trip: Pick<Trip, 'itinerary'>) {
  const words = getCancelledRidesText(trip);
  return words ? (
    <Text variant="xs" color="brightRed" fontWeight="bold">
      {words}
    </Text>
  ) : null;
}

interface ValidityTextProps {
  trip: Trip;
  isCancelled?: boolean;
  /** Whether to say today and tomorrow instead of the date. */
  hasNearDays?: boolean;
}

/** When a journey departs, and whether it is cancelled. On the day itself a late one shows both times. */
export function ValidityTextComponent({ trip, isCancelled = false, hasNearDays = false }: ValidityTextProps) {
  useRerenderEvery(60_000);
  const isOnItsDay = !isTripExpired(trip) && (isTripActiveToday(trip) || isTripActive(trip));
  const cancelledRides = isCancelled ? null : <CancelledRides itinerary={trip.itinerary} />;
  if (!isOnItsDay || !isSingleTripDelayedAtLeastOneMinute(trip)) {
    return (
      <Text variant="xs">
        {isCancelled ? text('cancelled') : getSingleTripValidityText(trip, hasNearDays)}
        {cancelledRides}
      </Text>
    );
  }
  const { departureTime = '', legs = [] } = trip.itinerary ?? {};
  const day = (hasNearDays && getNearDay(departureTime)) || formatted(departureTime, DateFormat.Date);
  const beginning = `${text('departure')} ${day}, ${text('at')}\u00A0`;
  const time = formatted(departureTime, DateFormat.Time);
  return (
    // Screen readers skip the outdated time.
    <Text variant="xs" accessibilityLabel={`${beginning}${time}${isCancelled ? '' : getCancelledRidesText(trip)}`}>
      {beginning}
      <OldValue variant="xs">{formatted(legs[0]?.departureScheduled ?? '', DateFormat.Time)}</OldValue>{' '}
      <Text variant="xs" backgroundColor="blonde">
        {time}
      </Text>
      {cancelledRides}
    </Text>
  );
}
