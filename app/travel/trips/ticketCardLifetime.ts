import moment, { type Moment } from 'moment-timezone';
import { isTripSeasonTicket } from './itemKinds';
import type { Trip } from './trip';

const isExpiredMoreThan2HoursAgo = (end: Moment) => moment().diff(end, 'hours', true) > 2;
const isTripExpiredMoreThan7DaysAgo = ({ latestValidTo }: Trip) =>
  moment().diff(moment(latestValidTo), 'days', true) > 7;

const isSeasonTrip30or365 = (trip: Trip) =>
  isTripSeasonTicket(trip) && moment(trip.latestValidTo).diff(moment(trip.earliestValidFrom), 'days') >= 29;

/** Which tickets still have a card: a season ticket stays for a week after its end, to be renewed. */
export const validAndUpcomingTicketsFilter = (trip: Trip): boolean =>
  isSeasonTrip30or365(trip)
    ? !isTripExpiredMoreThan7DaysAgo(trip)
    : !isExpiredMoreThan2HoursAgo(moment(trip.latestValidTo));
