import moment, { type Moment } from 'moment-timezone';
import { getPhoneTime } from '../../core/http/serverClock';
import { CancellationStatus } from '../legs/CancellationStatus';
import type { Trip } from './trip';

interface Ride {
  departureScheduled: string;
  arrivalScheduled: string;
  arrivalRealTime?: string | undefined;
  cancellationStatus?: CancellationStatus;
}

/** When a ticket is valid. Older and stored tickets have these fields too. */
type Validity = Pick<Trip, 'earliestValidFrom' | 'latestValidTo'> & {
  itinerary?: { arrivalTime: string; legs: Ride[] } | undefined;
};

/** Hours after which the next train should have arrived if the traveller's own was cancelled. */
const LATER_TRAIN = 6;

const getArrival = ({ arrivalScheduled, arrivalRealTime, cancellationStatus }: Partial<Ride>) =>
  cancellationStatus === CancellationStatus.FULLY_CANCELLED
    ? moment(arrivalScheduled).add(LATER_TRAIN, 'hours')
    : arrivalRealTime && moment(arrivalRealTime);

const from = ({ earliestValidFrom }: Validity) => moment(earliestValidFrom);
/**
 * When a ticket ends. If the train is late, that is when it arrives; if it is cancelled, the ticket is valid on the
 * next one.
 */
export function getTripEnd({ latestValidTo, itinerary }: Omit<Validity, 'earliestValidFrom'>): Moment {
  const end = moment(latestValidTo);
  const legs = itinerary?.legs ?? [];
  // Checks the arrival of the journey and of each ride, because a walk can follow the last ride.
  const arrivals = [...legs, { ...legs.at(-1), arrivalRealTime: itinerary?.arrivalTime }];
  const delays = arrivals.map((ride) => {
    const arrival = getArrival(ride);
    // Later rides have a ticket of their own.
    if (!ride.arrivalScheduled || !arrival || end.isBefore(ride.departureScheduled)) return 0;
    return Math.min(arrival.diff(ride.arrivalScheduled), arrival.diff(end));
  });
  return end.add(Math.max(0, ...delays.filter(Number.isFinite)));
}

export const isExpired = (end: Moment) => end.isBefore(moment());
export const isCurrentlyActive = (start: Moment, end: Moment) => moment().isBetween(start, end, undefined, '[]');
/** Checks by the phone's clock and by the backend's, so that one wrong clock doesn't hide a valid ticket. */
export const isNowBetween = (start: Moment, end: Moment, ends: '[]' | '()' = '[]') =>
  [getPhoneTime(), moment()].some((now) => now.isBetween(start, end, undefined, ends));
export const isActiveToday = (start: Moment, end: Moment) =>
  moment().isBetween(start.clone().startOf('day'), end.clone().endOf('day'), undefined, '()');

export const isTripActive = (trip: Validity) => moment().isBetween(from(trip), getTripEnd(trip), undefined, '()');
export const isTripExpired = (trip: Validity) => isExpired(getTripEnd(trip));
export const isTripUpcoming = (trip: Validity) => from(trip).isAfter(moment());
export const isTripValid = (trip: Validity) => !isTripExpired(trip);
export const isTripActiveToday = (trip: Validity) => isActiveToday(from(trip), getTripEnd(trip));
export const isTripActiveLaterToday = (trip: Validity) => isTripActiveToday(trip) && isTripUpcoming(trip);
export const isTripStartingToday = (trip: Pick<Trip, 'earliestValidFrom'>) =>
  moment(trip.earliestValidFrom).isSame(moment(), 'day');
