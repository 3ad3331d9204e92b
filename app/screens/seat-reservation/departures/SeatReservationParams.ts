import type { SeatReservationData } from '../../../travel/seat-reservations/seatReservationData';
import type { Trip } from '../../../travel/trips/trip';

export interface SeatReservationDeparturesParams {
  trip: Trip;
  /** Called with the latest reservations whenever they are reloaded. */
  updateReservationData: (data: SeatReservationData) => void;
  /** Cancels the seat on one leg. Shows its own error message on failure. */
  onCancelReservation: (journeyReservationId: number, legIdentifier: string) => Promise<void>;
}
