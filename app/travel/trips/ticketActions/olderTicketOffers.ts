import moment from 'moment-timezone';
import type { Ticket } from '../olderTicket';
import {
  belongsToOtherDevice,
  isCancelledOrExpired,
  isHereAndNowTicket,
  isPeriodTicket,
  isSingleTicket,
  isValid,
  isVovavTicket,
  isZoneExtensionTicket,
} from '../olderTicketRules';

// What the details of an older ticket offer.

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
