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

/** When a ticket is valid; older records and stored ones have it too. */
type Validity = Pick<Trip, 'earliestValidFrom' | 'latestValidTo'> & {
  itinerary?: { arrivalTime: string; legs: Ride[] } | undefined;
};

/** Hours after which a later train should have brought whoever's own one didn't run. */
const LATER_TRAIN = 6;

const getArrival = ({ arrivalScheduled, arrivalRealTime, cancellationStatus }: Partial<Ride>) =>
  cancellationStatus === CancellationStatus.FULLY_CANCELLED
    ? moment(arrivalScheduled).add(LATER_TRAIN, 'hours')
    : arrivalRealTime && moment(arrivalRealTime);

const from = ({ earliestValidFrom }: Validity) => moment(earliestValidFrom);
/**
 * A late train is still on its way when it should have arrived: its ticket lasts until the train is there. The ticket for a
 * cancelled one holds on the next.
 */
export function getTripEnd({ latestValidTo, itinerary }: Omit<Validity, 'earliestValidFrom'>): Moment {
  const end = moment(latestValidTo);
  const legs = itinerary?.legs ?? [];
  // The journey tells when it arrives, its rides also when a walk follows them.
  const arrivals = [...legs, { ...legs.at(-1), arrivalRealTime: itinerary?.arrivalTime }];
  const delays = arrivals.map((ride) => {
    const arrival = getArrival(ride);
    // What leaves later has a ticket of its own.
    if (!ride.arrivalScheduled || !arrival || end.isBefore(ride.departureScheduled)) return 0;
    return Math.min(arrival.diff(ride.arrivalScheduled), arrival.diff(end));
  });
  return end.add(Math.max(0, ...delays.filter(Number.isFinite)));
}

export const isExpired = (end: Moment) => end.isBefore(moment());
export const isCurrentlyActive = (start: Moment, end: Moment) => moment().isBetween(start, end, undefined, '[]');
/** By the phone's clock or by the backend's: one that is wrong keeps no ticket from the inspector. */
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
