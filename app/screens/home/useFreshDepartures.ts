import moment from 'moment-timezone';
import { useKeepFresh } from '../../core/lifecycle/useKeepFresh';
import { isTripSingleTicket, isTripType } from '../../travel/trips/itemKinds';
import type { TicketListItem } from '../../travel/trips/ticketListItem';
import { reloadActiveTrips } from '../../travel/trips/trips-state/activeTrips';
import { getTripEnd, isNowBetween } from '../../travel/trips/tripTimes';

const MINUTE = 60_000;

/** From an hour before the trip starts until the train has arrived. */
const isNear = (item: TicketListItem): boolean =>
  isTripType(item) &&
  isTripSingleTicket(item) &&
  isNowBetween(moment(item.earliestValidFrom).subtract(1, 'hour'), getTripEnd(item));

/** Keeps the live times on the cards up to date while a trip is near. */
export const useFreshDepartures = (items: TicketListItem[]): void =>
  useKeepFresh(() => (items.some(isNear) ? reloadActiveTrips() : false), MINUTE);
