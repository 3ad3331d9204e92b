import moment from 'moment-timezone';
import { shouldShowValidationButtonAfterTransfer, tripTicketsOnCurrentDevice } from './ticketsOnThisPhone';
import type { Trip } from './trip';
import { isCurrentlyActive, isTripActiveLaterToday } from './tripTimes';

/** From an hour before its validity until half an hour after, and all day before it. */
export function canShowInspectionButtonForTrip(trip: Trip): boolean {
  const opens = moment(trip.earliestValidFrom).subtract(1, 'hour');
  const closes = moment(trip.latestValidTo).add(30, 'minutes');
  return (
    shouldShowValidationButtonAfterTransfer(trip) &&
    (isCurrentlyActive(opens, closes) || isTripActiveLaterToday(trip)) &&
    tripTicketsOnCurrentDevice(trip)
  );
}
