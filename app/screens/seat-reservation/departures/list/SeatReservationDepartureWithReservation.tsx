import { Page } from '../../../../components/layout/Page';
import { StaticMessageBox } from '../../../../components/messages/StaticMessageBox';
import type { ItineraryWithSeatReservation } from '../../../../travel/seat-reservations/itineraryWithReservations';
import { departureItemTexts as text } from '../departureItemTexts';
import { DepartureListItemWithSeatReservation } from './DepartureListItemWithSeatReservation';
import type { SeatBookingActions } from './SeatBookingContainer';

interface SeatReservationDepartureWithReservationProps extends SeatBookingActions {
  itineraryWithExistingReservation: ItineraryWithSeatReservation;
}

/** The departure on which the traveller has a seat. It replaces the list. */
export const SeatReservationDepartureWithReservation = ({
  itineraryWithExistingReservation: itinerary,
  ...actions
}: SeatReservationDepartureWithReservationProps) => (
  <Page paddingBottom={6} style={{ paddingTop: 10 }}>
    <DepartureListItemWithSeatReservation itinerary={itinerary} {...actions} />
    <StaticMessageBox
      type="INFO"
      markdown={`${text('your_journey')} ${itinerary.to} ${text('is_reserved')}`}
      style={{ marginHorizontal: 18 }}
    />
  </Page>
);
