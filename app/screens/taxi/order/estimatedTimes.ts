import moment, { type MomentInput } from 'moment-timezone';
import { DateFormat, getFormattedDate } from '../../../core/formatting/DateFormat';
import { taxiRules } from '../taxiRules';
import { taxiTexts } from '../taxiTexts';

const toMinutes = (seconds: number) => Math.floor(seconds / 60);

/** When a taxi for later arrives, if asked for; of one for now, how long it drives. */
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

/** Between two addresses that were just chosen. */
export function getTravelTimeText(durationInSeconds: number | undefined): string | undefined {
  if (!durationInSeconds) return undefined;
  const minutes = toMinutes(durationInSeconds);
  return `${taxiTexts('trip_time_colon')} ${minutes} - ${minutes + taxiRules.extraMinutesOfRide} ${taxiTexts('min')}`;
}

/** How long a car that is on its way still drives. */
export function getEstimatedTravelTimeString(durationInSeconds: number): string {
  const minutes = toMinutes(durationInSeconds);
  return minutes <= 2 ? taxiTexts('travelNow') : `${minutes} - ${minutes + 2} min`;
}
