import moment from 'moment-timezone';
import { SHORTEST } from '../isTripRenewable';
import type { Ticket } from '../olderTicket';
import {
  belongsToOtherDevice,
  isCancelledOrExpired,
  isExpired,
  isHereAndNowTicket,
  isPeriodTicket,
  isSingleTicket,
  isValid,
  isVovavTicket,
  isZoneExtensionTicket,
} from '../olderTicketRules';

// What an older ticket offers.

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

/** On its card, once it has ended. Shorter tickets are bought anew. */
export const showRenewButtonSeasonTicket = (ticket: Ticket): boolean =>
  isPeriodTicket(ticket) &&
  ticket.isRenewable !== false && // the backend need not say it
  canBeOrderedAgain(ticket) &&
  !ticket.isEmployeeTicket &&
  moment(ticket.validTo).diff(moment(ticket.validFrom), 'days') >= SHORTEST &&
  isExpired(ticket);

/** From five days before its end on, also long after it. */
export function showRenewalButton(ticket: Ticket): boolean {
  if (ticket.isEmployeeTicket) return false;
  const validTo = moment(ticket.validTo);
  return (
    validTo.isBefore(moment().add(5, 'days')) ||
    (isCancelledOrExpired(ticket) && validTo.isAfter(moment().subtract(30, 'days')))
  );
}

/** Only one company sells more zones for a ticket that is in use. */
export const isEligibleForZoneExtension = (ticket: Ticket): boolean =>
  (isPeriodTicket(ticket) || isHereAndNowTicket(ticket) || isSingleTicket(ticket)) &&
  isVovavTicket(ticket) &&
  isValid(ticket) &&
  !ticket.isEmployeeTicket &&
  !isCancelledOrExpired(ticket) &&
  !belongsToOtherDevice(ticket) &&
  !isZoneExtensionTicket(ticket) &&
  Boolean(ticket.topologyReferenceCode);

export const isPeriodTicketWithSeatReservations = (ticket: Ticket): boolean =>
  isPeriodTicket(ticket) && ticket.hasSeatReservations === true;

export const shouldDisplaySeatReservation = (ticket: Ticket): boolean =>
  !belongsToOtherDevice(ticket) && !isCancelledOrExpired(ticket) && isPeriodTicketWithSeatReservations(ticket);
