import moment from 'moment-timezone';
import { isTripSeasonTicket } from './itemKinds';
import type { Trip } from './trip';
import { isExpiredMoreThan2HoursAgo, isTripExpiredMoreThan7DaysAgo } from './tripTimes';

const isSeasonTrip30or365 = (trip: Trip) =>
  isTripSeasonTicket(trip) && moment(trip.latestValidTo).diff(moment(trip.earliestValidFrom), 'days') >= 29;

/** Which tickets still have a card: a season ticket stays for a week after its end, to be renewed. */
export const validAndUpcomingTicketsFilter = (trip: Trip): boolean =>
  isSeasonTrip30or365(trip)
    ? !isTripExpiredMoreThan7DaysAgo(trip)
    : !isExpiredMoreThan2HoursAgo(moment(trip.latestValidTo));
