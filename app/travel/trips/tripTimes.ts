import moment, { type Moment } from 'moment-timezone';
import type { Trip } from './trip';

/** When a ticket is valid; older records and stored ones have it too. */
type Validity = Pick<Trip, 'earliestValidFrom' | 'latestValidTo'>;

const from = ({ earliestValidFrom }: Validity) => moment(earliestValidFrom);
const to = ({ latestValidTo }: Validity) => moment(latestValidTo);

export const isExpired = (end: Moment) => end.isBefore(moment());
export const isCurrentlyActive = (start: Moment, end: Moment) => moment().isBetween(start, end, undefined, '[]');
export const isActiveToday = (start: Moment, end: Moment) =>
  moment().isBetween(start.clone().startOf('day'), end.clone().endOf('day'), undefined, '()');

export const isTripActive = (trip: Validity) => moment().isBetween(from(trip), to(trip), undefined, '()');
export const isTripExpired = (trip: Validity) => isExpired(to(trip));
export const isTripUpcoming = (trip: Validity) => from(trip).isAfter(moment());
export const isTripValid = (trip: Validity) => !isTripExpired(trip);
export const isTripActiveToday = (trip: Validity) => isActiveToday(from(trip), to(trip));
export const isTripActiveLaterToday = (trip: Validity) => isTripActiveToday(trip) && isTripUpcoming(trip);
export const isTripStartingToday = (trip: Pick<Trip, 'earliestValidFrom'>) =>
  moment(trip.earliestValidFrom).isSame(moment(), 'day');
