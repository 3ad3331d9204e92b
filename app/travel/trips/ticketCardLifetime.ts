import moment, { type Moment } from 'moment-timezone';
import { isContractType, isTaxiTripType, isTripSeasonTicket, isTripType } from './itemKinds';
import { isTaxiTripExpiredState } from './taxiTripState';
import type { TicketListItem } from './ticketListItem';
import type { Trip } from './trip';

const isExpiredMoreThan2HoursAgo = (end: Moment) => moment().diff(end, 'hours', true) > 2;
const isTripExpiredMoreThan7DaysAgo = ({ latestValidTo }: Trip) =>
  moment().diff(moment(latestValidTo), 'days', true) > 7;

const isSeasonTrip30or365 = (trip: Trip) =>
  isTripSeasonTicket(trip) && moment(trip.latestValidTo).diff(moment(trip.earliestValidFrom), 'days') >= 29;

/** Which tickets still have a card: a season ticket stays for a week after its end, to be renewed. */
export function validAndUpcomingTicketsFilter(item: TicketListItem): boolean {
  if (isTaxiTripType(item)) return !isTaxiTripExpiredState(item);
  if (isContractType(item)) return !isExpiredMoreThan2HoursAgo(moment(item.endDateTime));
  if (!isTripType(item)) return false;
  if (isSeasonTrip30or365(item)) return !isTripExpiredMoreThan7DaysAgo(item);
  return !isExpiredMoreThan2HoursAgo(moment(item.latestValidTo));
}
