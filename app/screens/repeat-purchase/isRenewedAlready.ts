import moment, { type Moment } from 'moment-timezone';
import { appStore } from '../../core/state/appStore';
import { isTripSeasonTicket } from '../../travel/trips/itemKinds';
import type { Ticket } from '../../travel/trips/olderTicket';
import type { RenewedTrip } from '../../travel/trips/renewal/orderRenewal';
import { activeTripsAtom } from '../../travel/trips/trips-state/activeTrips';

/** What a season ticket is for, in the same words for newer and older ones, and when it is valid. */
function describe(ticket: RenewedTrip | Ticket) {
  if ('validTo' in ticket) {
    const { operatorDisplayName, stationFrom, stationTo, zoneInfo, passengerCategoryDescription } = ticket;
    const passenger = `1 ${passengerCategoryDescription.toLowerCase()}`;
    const content = [operatorDisplayName, stationFrom, stationTo, zoneInfo, passenger].join('\n');
    return { content, start: ticket.validFrom, end: ticket.validTo };
  }
  const { operator, from, to, zones, passengerDescription } = ticket.seasonAndZoneTicketInformation ?? {};
  const content = [operator, from, to, zones?.join(', '), passengerDescription].join('\n');
  return { content, start: ticket.earliestValidFrom, end: ticket.latestValidTo };
}

/**
 * Whether the traveller already has the next ticket. It counts the matching tickets halfway through the new period and
 * compares them with those before the old one ends, because a traveller with two children always has two of a kind.
 */
export function isRenewedAlready(renewed: RenewedTrip | Ticket, newStart: Moment): boolean {
  const active = appStore.get(activeTripsAtom);
  if (active.state !== 'hasValue') return false;
  const { trips, tickets } = active.contents;
  const old = describe(renewed);
  const alike = [...trips.filter(isTripSeasonTicket), ...tickets]
    .map(describe)
    .filter(({ content }) => content === old.content);
  const countAt = (time: Moment) => alike.filter(({ start, end }) => time.isBetween(start, end)).length;
  const oldEnd = moment(old.end);
  const halfway = newStart.clone().add(oldEnd.diff(old.start) / 2);
  return countAt(halfway) >= Math.max(countAt(oldEnd.subtract(1, 'hour')), 1);
}
