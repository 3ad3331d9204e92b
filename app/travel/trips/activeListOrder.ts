import moment, { type Moment } from 'moment-timezone';
import { LayoutAnimation } from 'react-native';
import { isIos } from '../../core/device/device';
import { isTaxiTripExpiredState } from '../taxi/taxiTripState';
import { isContractType, isTaxiTripType, isTicketType, isTripType } from './itemKinds';
import { getTicketEnd } from './olderTicketRules';
import type { TicketListItem, TicketsAndTrips } from './ticketListItem';
import { getTripEnd, isActiveToday, isExpired } from './tripTimes';

/** In the order of the list. */
const Group = { Today: 0, Future: 1, Expired: 2 } as const;

function getValidity(item: TicketListItem): [from: string, to: string] {
  if (isTripType(item)) return [item.earliestValidFrom, item.latestValidTo];
  if (isTicketType(item)) return [item.validFrom, item.validTo];
  if (isTaxiTripType(item)) return [item.requestedPickupTime, item.requestedPickupTime];
  if (isContractType(item)) return [item.startDateTime, item.endDateTime];
  return [item.timestamp, item.timestamp];
}

export const getValidFrom = (item: TicketListItem): Moment => moment(getValidity(item)[0]);
export function getValidTo(item: TicketListItem): Moment {
  if (isTripType(item)) return getTripEnd(item);
  // A taxi that is late keeps its ride among today's tickets.
  if (isTaxiTripType(item) && isExpired(moment(item.requestedPickupTime)) && !isTaxiTripExpiredState(item))
    return moment().endOf('day');
  return isTicketType(item) ? getTicketEnd(item) : moment(getValidity(item)[1]);
}

function getGroup(item: TicketListItem): number {
  const end = getValidTo(item);
  if (isExpired(end)) return Group.Expired;
  return isActiveToday(getValidFrom(item), end) ? Group.Today : Group.Future;
}

/**
 * Sorts today's tickets first, then future ones, then expired ones. Tickets that end on the same day keep their order.
 */
export function sortActiveList(one: TicketListItem, other: TicketListItem): number {
  const group = getGroup(one);
  const difference = group - getGroup(other);
  if (difference !== 0) return difference;
  if (group === Group.Expired) return getValidTo(other).valueOf() - getValidTo(one).valueOf();
  const lastDay = (item: TicketListItem) => getValidTo(item).endOf('day').valueOf();
  return lastDay(one) - lastDay(other);
}

/** Everything that a traveller holds in one list. On iOS the cards are animated to their new places. */
export function createTicketslist({ trips, tickets, taxiTrips, contracts }: TicketsAndTrips): TicketListItem[] {
  if (isIos()) LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
  return [
    ...trips,
    ...tickets,
    ...taxiTrips.map((taxiTrip) => ({ ...taxiTrip, type: 'taxiTrip' as const })),
    ...contracts,
  ];
}
