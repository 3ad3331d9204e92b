import { alertIfLoginEnded } from '../../../components/dialogs/alertIfLoginEnded';
import { useAlertState } from '../../../components/dialogs/useAlertState';
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { useLatestValue } from '../../../core/lifecycle/useLatestValue';
import { changeOwnData } from '../../../core/session/changeOwnData';
import {
  cancelReservation,
  cancelReservationForLeg,
  getReservationDataForTicket,
} from '../../../travel/seat-reservations/seatReservationApi';
import type { JourneyReservation } from '../../../travel/seat-reservations/seatReservationData';
import { seatCancellationTexts as text } from '../seatCancellationTexts';

const events = createAnalyticsEvents('CANCELLED_SEAT_RESERVATION_FOR_JOURNEY', 'CANCELLED_SEAT_RESERVATION_FOR_LEG');

/** Milliseconds that the departures wait for a cancellation before they reload. */
export const LONGEST_CANCELLATION = 30_000;

const countSeats = (journeys: JourneyReservation[], id: number): number =>
  journeys.find((journey) => journey.id === id)?.legs.filter(({ reservation }) => reservation).length ?? 0;

/** Cancels the seats of a whole journey or of one leg. Both functions show their own error messages. */
export function useSeatCancellation(ticketId: string | undefined, journeyReservations: JourneyReservation[]) {
  const { showAlert } = useAlertState();
  // The departures screen keeps using this function after new seats have been reserved.
  const held = useLatestValue(journeyReservations);

  /** Resolves with whether it is cancelled. */
  const run = async (cancel: () => Promise<void>, isDone: (journeys: JourneyReservation[]) => boolean) => {
    const outcome = await changeOwnData({
      send: cancel,
      load: async () => {
        if (!ticketId) throw new Error('Seats need the id of a ticket');
        return (await getReservationDataForTicket(ticketId)).journeyReservations;
      },
      isDone,
    });
    if (outcome.type === 'done') return true;
    if (alertIfLoginEnded(text('log_in_to_cancel'))) return false;
    if (outcome.type === 'failed')
      showAlert({
        title: text('could_not_cancel_seat_alert_title'),
        defaultText: text('could_not_cancel_seat_alert_default_message'),
        error: outcome.error,
      });
    if (outcome.type === 'unclear')
      showAlert({ title: text('no_answer_yet'), defaultText: text('cancellation_unclear_message') });
    return false;
  };

  const cancelJourney = async (reservationId: number): Promise<boolean> => {
    const isDone = await run(
      () => cancelReservation(reservationId),
      (journeys) => journeys.every(({ id }) => id !== reservationId),
    );
    events.CANCELLED_SEAT_RESERVATION_FOR_JOURNEY({ reservationId: JSON.stringify({ reservationId }) });
    return isDone;
  };

  const handleCancelReservationForLeg = async (journeyReservationId: number, legIdentifier: string): Promise<void> => {
    // At least 1, because the seat to cancel may not be in the loaded data yet.
    const seatsBefore = Math.max(1, countSeats(held.current, journeyReservationId));
    await run(
      () => cancelReservationForLeg(journeyReservationId, legIdentifier),
      (journeys) => countSeats(journeys, journeyReservationId) < seatsBefore,
    );
    events.CANCELLED_SEAT_RESERVATION_FOR_LEG({ legIdentifier: JSON.stringify({ legIdentifier }) });
  };

  return { cancelJourney, handleCancelReservationForLeg };
}
