import moment, { type Moment } from 'moment-timezone';
import { isSameDay, isToday } from '../../../core/formatting/days';
import type { JourneyReservation } from '../../../travel/seat-reservations/seatReservationData';
import type { Trip } from '../../../travel/trips/trip';
import { getStationFrom, getStationTo, type TicketDirection } from './ticketStations';

const MINUTES_BEFORE_RESERVED = 2;

/** Now if the day is today, otherwise midnight. */
export const getStartOfDay = (day: Moment): Moment => (isToday(day) ? moment() : day.clone().startOf('day'));

/** Starts shortly before a reserved departure, otherwise at the start of the day. */
export function getSearchStart(
  trip: Trip,
  direction: TicketDirection,
  day: Moment,
  reservations: JourneyReservation[],
): Moment {
  const station = direction === 'to' ? getStationFrom(trip) : getStationTo(trip);
  const reserved = reservations.find(
    ({ departureTime, departureStationName }) =>
      departureStationName === station && isSameDay(moment(departureTime), day),
  );
  return reserved ? moment(reserved.departureTime).subtract(MINUTES_BEFORE_RESERVED, 'minutes') : getStartOfDay(day);
}
