import moment, { type Moment } from 'moment-timezone';
import type { IdTicketContract } from './id-tickets/idTicketContract';
import type { Ticket } from './olderTicket';
import {
  belongsToOtherDevice,
  getTicketEnd,
  isCancelled,
  isPeriodTicketBus,
  isTaxiTrip,
  isValidLaterToday,
} from './olderTicketRules';
import { shouldShowValidationButtonAfterTransfer, tripTicketsOnCurrentDevice } from './ticketsOnThisPhone';
import type { Trip } from './trip';
import { getTripEnd, isNowBetween, isTripActiveLaterToday } from './tripTimes';

/** How long before its start and after its end a ticket can be shown to staff. */
const HOURS_BEFORE_START = 1;
const MINUTES_AFTER_END = 30;

export const getInspectionStart = (from: string): Moment => moment(from).subtract(HOURS_BEFORE_START, 'hours');
export const getInspectionEnd = (to: Moment): Moment => moment(to).add(MINUTES_AFTER_END, 'minutes');

const isInspectionTime = (from: string, to: Moment, edges?: '()') =>
  isNowBetween(getInspectionStart(from), getInspectionEnd(to), edges);

/** During the time for inspection, and all day before it. */
export const canShowInspectionButtonForTrip = (trip: Trip): boolean =>
  shouldShowValidationButtonAfterTransfer(trip) &&
  (isInspectionTime(trip.earliestValidFrom, getTripEnd(trip)) || isTripActiveLaterToday(trip)) &&
  tripTicketsOnCurrentDevice(trip);

type ContractValidity = Pick<IdTicketContract, 'endDateTime' | 'startDateTime' | 'state'>;

/** Doesn't wait for the state "ACTIVATED": activation is automatic, and the phone may not have heard of it yet. */
export const canShowInspectionButtonForContract = ({ state, startDateTime, endDateTime }: ContractValidity): boolean =>
  state !== 'EXPIRED' && isInspectionTime(startDateTime, moment(endDateTime));

/** The same for an older ticket, but without the exact start and end. */
export function canShowInspectionButtonForTicket(ticket: Ticket): boolean {
  if (belongsToOtherDevice(ticket) || isCancelled(ticket) || isTaxiTrip(ticket) || isPeriodTicketBus(ticket)) {
    return false;
  }
  return isInspectionTime(ticket.validFrom, getTicketEnd(ticket), '()') || isValidLaterToday(ticket);
}

/**
 * Whether the details of an active trip link to its code. They do so at any time, because with a wrong clock this is
 * the only way to a valid ticket. The code's own screen says from when it is valid.
 */
export const canInspectTrip = (trip: Trip): boolean =>
  shouldShowValidationButtonAfterTransfer(trip) && tripTicketsOnCurrentDevice(trip);
