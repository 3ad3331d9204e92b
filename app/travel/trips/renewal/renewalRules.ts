import moment from 'moment-timezone';
import { isTripSeasonTicket } from '../itemKinds';
import type { Ticket } from '../olderTicket';
import { isCancelled, isExpired, isPeriodTicket } from '../olderTicketRules';
import type { Trip } from '../trip';
import { isTripExpired, isTripUpcoming } from '../tripTimes';

/** The card of a shorter ticket doesn't offer a renewal: it is bought anew. */
const SHORTEST_IN_DAYS = 20;
/** From then on a ticket of the older kind can be renewed. */
const DAYS_BEFORE_END = 5;

/** A new order needs the name of the old one in its sales system. */
const isTripRenewable = (trip: Trip): boolean => isTripSeasonTicket(trip) && Boolean(trip.externalReferences?.[0]?.id);

const getDays = ({ earliestValidFrom, latestValidTo }: Trip) =>
  moment(latestValidTo).diff(moment(earliestValidFrom), 'days');

/** On its card, once it has ended. */
export const showRenewButtonSeasonTrip = (trip: Trip): boolean =>
  isTripRenewable(trip) && getDays(trip) >= SHORTEST_IN_DAYS && isTripExpired(trip);

/** Among its details, from its start until a day after its end. */
export const canBeRenewedNow = (trip: Trip): boolean =>
  isTripRenewable(trip) &&
  getDays(trip) >= 1 &&
  !isTripUpcoming(trip) &&
  moment(trip.latestValidTo).diff(moment(), 'days') >= 0;

// The same for tickets of the older kind.

/** The backend finds a season ticket by its product and zones, or by an order of the oldest kind. */
export const canBeOrderedAgain = ({
  validTo,
  topologyReferenceCode,
  productVersionCode,
  orderId,
}: Pick<Ticket, 'orderId' | 'productVersionCode' | 'topologyReferenceCode' | 'validTo'>): boolean =>
  Boolean(validTo && ((topologyReferenceCode && productVersionCode) || orderId.length === 8));

export const ticketCanBeRenewed = (ticket: Ticket): boolean =>
  isPeriodTicket(ticket) && ticket.isRenewable === true && canBeOrderedAgain(ticket);

/** On its card, once it has ended. */
export const showRenewButtonSeasonTicket = (ticket: Ticket): boolean =>
  isPeriodTicket(ticket) &&
  ticket.isRenewable !== false && // the backend need not say it
  canBeOrderedAgain(ticket) &&
  !ticket.isEmployeeTicket &&
  moment(ticket.validTo).diff(moment(ticket.validFrom), 'days') >= SHORTEST_IN_DAYS &&
  isExpired(ticket);

/** From some days before its end on, also long after it; a cancelled one at once. */
export const showRenewalButton = (ticket: Ticket): boolean =>
  !ticket.isEmployeeTicket &&
  (moment(ticket.validTo).isBefore(moment().add(DAYS_BEFORE_END, 'days')) || isCancelled(ticket));
