import {
  SeatReservationDepartureList,
  type SeatReservationDepartureListProps,
} from './list/SeatReservationDepartureList';
import { SeatReservationDepartureWithReservation } from './list/SeatReservationDepartureWithReservation';

/** The departure on which a seat is reserved or, without one, all of them. */
export function SeatReservationDepartures(props: SeatReservationDepartureListProps) {
  const reserved = props.itineraries.find(({ hasReservation }) => hasReservation);
  if (!reserved) return <SeatReservationDepartureList {...props} />;
  return (
    <SeatReservationDepartureWithReservation
      itineraryWithExistingReservation={reserved}
      onCancelReservation={props.onCancelReservation}
      navigateToSeatMap={props.navigateToSeatMap}
    />
  );
}
