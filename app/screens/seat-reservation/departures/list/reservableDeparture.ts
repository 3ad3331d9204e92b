import moment from 'moment-timezone';
import {
  type ItineraryWithSeatReservation,
  type LegWithSeatReservation,
  ReservationStatus,
} from '../../../../travel/seat-reservations/itineraryWithReservations';
import { departureItemTexts as text } from '../departureItemTexts';

export const DEPARTURE_TIME_FORMAT = 'HH:mm';

export const allowsReservation = ({ reservationStatus }: ItineraryWithSeatReservation): boolean =>
  reservationStatus === ReservationStatus.RESERVATION_ALLOWED;

export const canCancelReservation = (
  { reservation, departureScheduled }: LegWithSeatReservation,
  { cancellableAfterDeparture }: ItineraryWithSeatReservation,
): boolean => reservation !== undefined && (cancellableAfterDeparture || !moment(departureScheduled).isBefore());

const REASONS: Record<string, Parameters<typeof text>[0]> = {
  [ReservationStatus.RESERVATION_AFTER_DEPARTURE]: 'seat_reservation_after_departure',
  [ReservationStatus.MAX_ACTIVE_RESERVATIONS_PER_DAY]: 'seat_reservation_max_reservations_per_day',
  [ReservationStatus.MAX_ONE_RESERVATION_PER_DIRECTION_PER_DAY]:
    'seat_reservation_max_one_reservation_per_direction_per_day',
  [ReservationStatus.TICKET_NOT_VALID_AT_DEPARTURE_TIME]: 'seat_reservation_not_allowed_before_ticket_is_valid',
};

/** Why no seat can be reserved on a departure. */
export const getDepartureNotBookableText = (reservationStatus: string): string =>
  text(REASONS[reservationStatus] ?? 'seat_reservation_not_bookable');

export function getNumberOfStopsText(numberOfStops: number): string {
  if (numberOfStops === 0) return text('no_stops');
  return `${numberOfStops}${text(numberOfStops === 1 ? 'stop' : 'stop_plural')}`;
}

export const getNumberOfTransfersText = (numberOfTransfers: number): string =>
  `${numberOfTransfers} ${text(numberOfTransfers === 1 ? 'transfer' : 'transfers')}`;
