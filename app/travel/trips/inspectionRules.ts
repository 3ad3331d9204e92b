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

/** From when on, and until when, a ticket can be shown to staff. */
const HOURS_BEFORE_START = 1;
const MINUTES_AFTER_END = 30;

export const getInspectionStart = (from: string): Moment => moment(from).subtract(HOURS_BEFORE_START, 'hours');

const isInspectionTime = (from: string, to: Moment, edges?: '()') =>
  isNowBetween(getInspectionStart(from), moment(to).add(MINUTES_AFTER_END, 'minutes'), edges);

/** At that time, and all day before it. */
export const canShowInspectionButtonForTrip = (trip: Trip): boolean =>
  shouldShowValidationButtonAfterTransfer(trip) &&
  (isInspectionTime(trip.earliestValidFrom, getTripEnd(trip)) || isTripActiveLaterToday(trip)) &&
  tripTicketsOnCurrentDevice(trip);

type ContractValidity = Pick<IdTicketContract, 'endDateTime' | 'startDateTime' | 'state'>;

/** Its times tell when: the phone may have heard last that it is not activated, and nobody does that by hand. */
export const canShowInspectionButtonForContract = ({ state, startDateTime, endDateTime }: ContractValidity): boolean =>
  state !== 'EXPIRED' && isInspectionTime(startDateTime, moment(endDateTime));

/** The same for a ticket of the older kind, without the ends themselves. */
export function canShowInspectionButtonForTicket(ticket: Ticket): boolean {
  if (belongsToOtherDevice(ticket) || isCancelled(ticket) || isTaxiTrip(ticket) || isPeriodTicketBus(ticket)) {
    return false;
  }
  return isInspectionTime(ticket.validFrom, getTicketEnd(ticket), '()') || isValidLaterToday(ticket);
}

/**
 * Whether the details of an active trip lead to its code. They do at any time: where a phone's clock is wrong, this is the
 * only way to a ticket that holds. The code's own screen tells from when it does.
 */
export const canInspectTrip = (trip: Trip): boolean =>
  shouldShowValidationButtonAfterTransfer(trip) && tripTicketsOnCurrentDevice(trip);
