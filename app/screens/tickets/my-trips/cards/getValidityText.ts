import moment from 'moment-timezone';
import { DateFormat, getFormattedDate } from '../../../../core/formatting/DateFormat';
import type { Trip } from '../../../../travel/trips/trip';
import { isTripExpired, isTripUpcoming } from '../../../../travel/trips/tripTimes';
import { myTripsScreenTexts as text } from '../../myTripsScreenTexts';

const formatted = (time: string) => getFormattedDate(moment(time), DateFormat.DateTimeShortMonth);

/** For example "Gyldig til 31. mars, kl. 23:59". */
export function getValidityText(trip: Trip, isCancelled: boolean): string {
  if (isTripUpcoming(trip)) return `${text('starts')} ${formatted(trip.earliestValidFrom)}`;
  if (isCancelled) return text('cancelled');
  if (isTripExpired(trip)) return text('expired');
  return `${text('valid_until')} ${formatted(trip.latestValidTo)}`;
}
