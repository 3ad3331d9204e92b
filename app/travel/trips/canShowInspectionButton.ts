import moment from 'moment-timezone';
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

/** From an hour before its validity until half an hour after, and all day before it. */
export function canShowInspectionButtonForTrip(trip: Trip): boolean {
  const opens = moment(trip.earliestValidFrom).subtract(1, 'hour');
  const closes = getTripEnd(trip).add(30, 'minutes');
  return (
    shouldShowValidationButtonAfterTransfer(trip) &&
    (isNowBetween(opens, closes) || isTripActiveLaterToday(trip)) &&
    tripTicketsOnCurrentDevice(trip)
  );
}

/** The same for a ticket of the older kind, without the ends themselves. */
export function canShowInspectionButtonForTicket(ticket: Ticket): boolean {
  if (belongsToOtherDevice(ticket) || isCancelled(ticket) || isTaxiTrip(ticket) || isPeriodTicketBus(ticket)) {
    return false;
  }
  const opens = moment(ticket.validFrom).subtract(1, 'hour');
  const closes = getTicketEnd(ticket).add(30, 'minutes');
  return isNowBetween(opens, closes, '()') || isValidLaterToday(ticket);
}
