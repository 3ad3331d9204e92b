import {
  SeatReservationDepartureList,
  type SeatReservationDepartureListProps,
} from './list/SeatReservationDepartureList';
import { SeatReservationDepartureWithReservation } from './list/SeatReservationDepartureWithReservation';

/** Shows all departures or, once a seat is reserved, only that departure. */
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
