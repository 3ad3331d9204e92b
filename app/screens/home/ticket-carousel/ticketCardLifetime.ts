import moment, { type Moment } from 'moment-timezone';
import { isTaxiTripExpiredState } from '../../../travel/taxi/taxiTripState';
import {
  isContractType,
  isTaxiTripType,
  isTicketType,
  isTripSeasonTicket,
  isTripType,
} from '../../../travel/trips/itemKinds';
import type { Ticket } from '../../../travel/trips/olderTicket';
import { getTicketEnd, isPeriodTicket } from '../../../travel/trips/olderTicketRules';
import type { TicketListItem } from '../../../travel/trips/ticketListItem';
import type { Trip } from '../../../travel/trips/trip';
import { getTripEnd } from '../../../travel/trips/tripTimes';
import { homeRules } from '../homeRules';

const isLongOver = (end: Moment) => moment().diff(end, 'hours', true) > homeRules.hoursWithEndedTicket;
const isTooLateToRenew = (end: Moment) => moment().diff(end, 'days', true) > homeRules.daysWithEndedSeasonTicket;

const lastsForAMonth = (from: string, to: string) => moment(to).diff(moment(from), 'days') >= 29;

const isSeasonTrip30or365 = (trip: Trip) =>
  isTripSeasonTicket(trip) && lastsForAMonth(trip.earliestValidFrom, trip.latestValidTo);
const isSeasonTicket30or365 = (ticket: Ticket) =>
  isPeriodTicket(ticket) && lastsForAMonth(ticket.validFrom, ticket.validTo);

/** Whether a ticket still has a card. Season tickets keep theirs for some days, so that they can be renewed. */
export function validAndUpcomingTicketsFilter(item: TicketListItem): boolean {
  if (isTaxiTripType(item)) return !isTaxiTripExpiredState(item);
  if (isContractType(item)) return !isLongOver(moment(item.endDateTime));
  if (!isTripType(item) && !isTicketType(item)) return false;
  const [end, staysToBeRenewed] = isTicketType(item)
    ? [getTicketEnd(item), isSeasonTicket30or365(item)]
    : [getTripEnd(item), isSeasonTrip30or365(item)];
  return staysToBeRenewed ? !isTooLateToRenew(end) : !isLongOver(end);
}
