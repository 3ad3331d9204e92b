import { alertIfLoginEnded } from '../../../components/dialogs/alertIfLoginEnded';
import { MainAppRoute } from '../../../core/navigation/routes/MainAppRoute';
import { SeatReservationStackRoute } from '../../../core/navigation/routes/SeatReservationStackRoute';
import type { Navigation } from '../../../core/navigation/useNavigation';
import type { Trip } from '../../../travel/trips/trip';
import { seatReservationTexts } from '../seatReservationTexts';
import { useSeatCancellation } from './useSeatCancellation';
import { useSeatReservationData } from './useSeatReservationData';

/** The seats of a season ticket, with functions to cancel them and to open the departures. */
export function useReservedSeats(trip: Trip, ticketId: string | undefined, navigation: Navigation) {
  const reservations = useSeatReservationData(ticketId);
  const journeyReservations = reservations.seatReservationData?.journeyReservations ?? [];
  const { cancelJourney, handleCancelReservationForLeg } = useSeatCancellation(ticketId, journeyReservations);
  const navigateToSeatDepartures = () => {
    if (alertIfLoginEnded(seatReservationTexts('log_in_again'))) return;
    navigation.navigate(MainAppRoute.SEAT_RESERVATION_STACK, {
      screen: SeatReservationStackRoute.SEAT_RESERVATION_DEPARTURES,
      params: {
        trip,
        updateReservationData: reservations.handleSetReservationData,
        onCancelReservation: handleCancelReservationForLeg,
      },
    });
  };
  return { ...reservations, journeyReservations, cancelJourney, navigateToSeatDepartures };
}
