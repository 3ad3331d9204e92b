import moment from 'moment-timezone';
import { DateFormat, getFormattedDate } from '../../../core/formatting/DateFormat';
import { getDayOrFormattedDate, isToday, isTomorrow } from '../../../core/formatting/days';
import { useRedraw } from '../../../core/lifecycle/useRedraw';
import { Text } from '../../../design-system/Text';
import { vehicleStatusTexts } from '../../itineraries/vehicleStatusTexts';
import { isCancelled as hasCancelledRide, isFullyCancelled } from '../../legs/itineraryPredicates';
import type { Trip } from '../trip';
import { getTripEnd, isTripActive, isTripActiveToday, isTripExpired, isTripUpcoming } from '../tripTimes';
import { ticketCardTexts as text } from './ticketCardTexts';

const formatted = (time: string, format: DateFormat) => getFormattedDate(moment(time), format);

/** Such as "Gyldig til 31. mars 2026, kl. 23:59". */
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

export function getSingleTripValidityText(trip: Trip, hasNearDays = false): string {
  if (isTripExpired(trip))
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

/** "Innstilt", for a journey that can't be made as it was bought. */
function CancelledRides({ itinerary }: Pick<Trip, 'itinerary'>) {
  if (!itinerary || !hasCancelledRide(itinerary)) return null;
  return (
    <Text variant="xs" color="brightRed" fontWeight="bold">
      {` ${vehicleStatusTexts(isFullyCancelled(itinerary) ? 'cancelled' : 'partially_cancelled')}`}
    </Text>
  );
}

interface ValidityTextProps {
  trip: Trip;
  isCancelled?: boolean;
  /** Says today and tomorrow instead of their dates. */
  hasNearDays?: boolean;
}

/** When a journey departs, and whether it does; on its day a late one shows both times. */
export function ValidityTextComponent({ trip, isCancelled = false, hasNearDays = false }: ValidityTextProps) {
  useRedraw(60_000);
  const isOver = isTripExpired(trip);
  const isOnItsDay = !isOver && (isTripActiveToday(trip) || isTripActive(trip));
  const cancelledRides = isOver || isCancelled ? null : <CancelledRides itinerary={trip.itinerary} />;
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
  return (
    <Text variant="xs">
      {`${text('departure')} ${day}, ${text('at')}\u00A0`}
      <Text variant="xs" textDecorationLine="line-through">
        {formatted(legs[0]?.departureScheduled ?? '', DateFormat.Time)}
      </Text>{' '}
      <Text variant="xs" backgroundColor="blonde">
        {formatted(departureTime, DateFormat.Time)}
      </Text>
      {cancelledRides}
    </Text>
  );
}
