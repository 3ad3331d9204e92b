import moment from 'moment-timezone';
import { isTripSeasonTicket } from '../itemKinds';
import type { Ticket } from '../olderTicket';
import { isCancelled, isExpired, isPeriodTicket } from '../olderTicketRules';
import type { Trip } from '../trip';
import { isTripExpired, isTripUpcoming } from '../tripTimes';

/** Cards of shorter tickets have no button to renew them. */
const SHORTEST_IN_DAYS = 20;
/** From this many days before its end, an older ticket can be renewed. */
const DAYS_BEFORE_END = 5;

/** The backend needs the old order's id in its sales system. */
const isTripRenewable = (trip: Trip): boolean => isTripSeasonTicket(trip) && Boolean(trip.externalReferences?.[0]?.id);

const getDays = ({ earliestValidFrom, latestValidTo }: Trip) =>
  moment(latestValidTo).diff(moment(earliestValidFrom), 'days');

/** For the card, after the ticket has ended. */
export const showRenewButtonSeasonTrip = (trip: Trip): boolean =>
  isTripRenewable(trip) && getDays(trip) >= SHORTEST_IN_DAYS && isTripExpired(trip);

/** For the ticket's details, from its start until a day after its end. */
export const canBeRenewedNow = (trip: Trip): boolean =>
  isTripRenewable(trip) &&
  getDays(trip) >= 1 &&
  !isTripUpcoming(trip) &&
  moment(trip.latestValidTo).diff(moment(), 'days') >= 0;

// The functions below are for older tickets.

/** The backend finds season tickets by product and zones, or by the short order ids of the oldest ones. */
export const canBeOrderedAgain = ({
  validTo,
  topologyReferenceCode,
  productVersionCode,
  orderId,
}: Pick<Ticket, 'orderId' | 'productVersionCode' | 'topologyReferenceCode' | 'validTo'>): boolean =>
  Boolean(validTo && ((topologyReferenceCode && productVersionCode) || orderId.length === 8));

export const ticketCanBeRenewed = (ticket: Ticket): boolean =>
  isPeriodTicket(ticket) && ticket.isRenewable === true && canBeOrderedAgain(ticket);

/** For the card, after the ticket has ended. */
export const showRenewButtonSeasonTicket = (ticket: Ticket): boolean =>
  isPeriodTicket(ticket) &&
  ticket.isRenewable !== false && // it may be missing
  canBeOrderedAgain(ticket) &&
  !ticket.isEmployeeTicket &&
  moment(ticket.validTo).diff(moment(ticket.validFrom), 'days') >= SHORTEST_IN_DAYS &&
  isExpired(ticket);

/** From some days before the ticket's end, without a later limit. A cancelled ticket can be renewed at once. */
export const showRenewalButton = (ticket: Ticket): boolean =>
  !ticket.isEmployeeTicket &&
  (moment(ticket.validTo).isBefore(moment().add(DAYS_BEFORE_END, 'days')) || isCancelled(ticket));
