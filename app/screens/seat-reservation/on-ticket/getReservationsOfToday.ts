import moment from 'moment-timezone';
import { isToday } from '../../../core/formatting/days';
import type { JourneyReservation } from '../../../travel/seat-reservations/seatReservationData';

export const getReservationsOfToday = (journeyReservations: JourneyReservation[]): JourneyReservation[] =>
  journeyReservations.filter(({ departureTime }) => isToday(moment(departureTime)));
