import moment from 'moment-timezone';
import { DateFormat, getFormattedDate } from '../../../core/formatting/DateFormat';
import { Text } from '../../../design-system/Text';
import type { Trip } from '../trip';
import { isTripActive, isTripActiveToday, isTripExpired, isTripUpcoming } from '../tripTimes';
import { ticketCardTexts as text } from './ticketCardTexts';

const formatted = (time: string, format: DateFormat) => getFormattedDate(moment(time), format);

/** Such as "Gyldig til 31. mars 2026, kl. 23:59". */
export function getValidityText(trip: Trip): string {
  if (isTripUpcoming(trip))
    return `${text('starts')} ${formatted(trip.earliestValidFrom, DateFormat.DateMonthYearTime)}`;
  if (isTripExpired(trip)) return text('expired');
  return `${text('valid_until')} ${formatted(trip.latestValidTo, DateFormat.DateMonthYearTime)}`;
}

export const getSingleTripValidityText = (trip: Trip): string =>
  isTripExpired(trip)
    ? `${text('completed')} ${formatted(trip.latestValidTo, DateFormat.DateMonthYearTime)}`
    : `${text('departure')} ${formatted(trip.earliestValidFrom, DateFormat.DateMonthYearTime)}`;

export function isSingleTripDelayedAtLeastOneMinute({ itinerary }: Trip): boolean {
  const scheduled = itinerary?.legs[0]?.departureScheduled;
  if (!itinerary?.departureTime || !scheduled) return false;
  return moment(itinerary.departureTime).diff(moment(scheduled), 'minutes') >= 1;
}

/** When a journey departs; on its day a late one shows both times. */
export function ValidityTextComponent({ trip, isCancelled = false }: { trip: Trip; isCancelled?: boolean }) {
  const isToday = !isTripExpired(trip) && (isTripActiveToday(trip) || isTripActive(trip));
  if (!isToday || !isSingleTripDelayedAtLeastOneMinute(trip)) {
    return <Text variant="xs">{isCancelled ? text('cancelled') : getSingleTripValidityText(trip)}</Text>;
  }
  const { departureTime = '', legs = [] } = trip.itinerary ?? {};
  return (
    <Text variant="xs">
      {`${text('departure')} ${formatted(departureTime, DateFormat.Date)}, ${text('at')} `}
      <Text variant="xs" textDecorationLine="line-through">
        {formatted(legs[0]?.departureScheduled ?? '', DateFormat.Time)}
      </Text>{' '}
      <Text variant="xs" backgroundColor="blonde">
        {formatted(departureTime, DateFormat.Time)}
      </Text>
    </Text>
  );
}
