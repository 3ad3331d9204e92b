import moment, { type MomentInput } from 'moment-timezone';
import { DateFormat, getFormattedDate } from '../../../core/formatting/DateFormat';
import { taxiRules } from '../taxiRules';
import { taxiTexts } from '../taxiTexts';

const toMinutes = (seconds: number) => Math.floor(seconds / 60);

/** For a later pickup the arrival time, if wanted; for a pickup now, the duration of the ride. */
export function getEstimatedArrivalTime(
  pickupTime: MomentInput,
  isArrivalWanted: boolean,
  durationInSeconds: number | undefined,
): string | undefined {
  if (!durationInSeconds) return undefined;
  const pickup = moment(pickupTime);
  if (pickup.isAfter(moment())) {
    const arrival = getFormattedDate(pickup.clone().add(durationInSeconds, 'seconds'), DateFormat.Time);
    return isArrivalWanted ? `${taxiTexts('estimated_arrival')}:  ${arrival}` : undefined;
  }
  const minutes = toMinutes(durationInSeconds);
  return `${taxiTexts('trip_time')}: ${minutes} - ${minutes + taxiRules.extraMinutesOfRide} ${taxiTexts('minutes')} `;
}

/** The duration of the ride between two chosen addresses. */
export function getTravelTimeText(durationInSeconds: number | undefined): string | undefined {
  if (!durationInSeconds) return undefined;
  const minutes = toMinutes(durationInSeconds);
  return `${taxiTexts('trip_time_colon')} ${minutes} - ${minutes + taxiRules.extraMinutesOfRide} ${taxiTexts('min')}`;
}

/** The remaining driving time of a car on its way. */
export function getEstimatedTravelTimeString(durationInSeconds: number): string {
  const minutes = toMinutes(durationInSeconds);
  return minutes <= 2 ? taxiTexts('travelNow') : `${minutes} - ${minutes + 2} min`;
}
