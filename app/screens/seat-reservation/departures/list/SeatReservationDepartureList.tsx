import { PageList } from '../../../../components/layout/PageList';
import { RefreshControl } from '../../../../components/layout/RefreshControl';
import type { ItineraryWithSeatReservation } from '../../../../travel/seat-reservations/itineraryWithReservations';
import type { Trip } from '../../../../travel/trips/trip';
import { seatReservationTexts } from '../../seatReservationTexts';
import { DepartureListItemWithSeatReservation } from './DepartureListItemWithSeatReservation';
import { DepartureLoadingAnimationContainer } from './DepartureLoadingAnimation';
import { FailedDepartures } from './FailedDepartures';
import type { SeatBookingActions } from './SeatBookingContainer';
import {
  SeatReservationDeparturesFooter,
  type SeatReservationDeparturesFooterProps,
} from './SeatReservationDeparturesFooter';

export interface SeatReservationDepartureListProps
  extends SeatBookingActions,
    Omit<SeatReservationDeparturesFooterProps, 'ticketValidTo'> {
  itineraries: ItineraryWithSeatReservation[];
  onEndReached: () => void;
  onRefresh: () => void;
  isRefreshing: boolean;
  isFetching: boolean;
  /** Whether the departures in this direction couldn't be loaded. */
  hasFailed: boolean;
  trip: Trip;
}

/** A day's departures in one direction. */
export function SeatReservationDepartureList({
  itineraries,
  onEndReached,
  onRefresh,
  isRefreshing,
  isFetching,
  hasFailed,
  trip,
  onCancelReservation,
  navigateToSeatMap,
  ...footer
}: SeatReservationDepartureListProps) {
  if (isFetching) return <DepartureLoadingAnimationContainer />;
  if (hasFailed) return <FailedDepartures onTryAgain={onRefresh} />;
  const day = footer.activeDate.format('dddd Do MMMM');
  return (
    <PageList
      data={itineraries}
      keyExtractor={({ tripId }) => tripId}
      renderItem={({ item }) => (
        <DepartureListItemWithSeatReservation
          itinerary={item}
          onCancelReservation={onCancelReservation}
          navigateToSeatMap={navigateToSeatMap}
        />
      )}
      role="group"
      accessibilityLabel={`${seatReservationTexts('departure_list_accessibility_label')} ${day}`}
      onEndReachedThreshold={0.2}
      onEndReached={onEndReached}
      refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={onRefresh} />}
      ListFooterComponent={<SeatReservationDeparturesFooter {...footer} ticketValidTo={trip.latestValidTo} />}
      contentContainerStyle={{ paddingTop: 10, paddingBottom: 100 }}
      style={{ flex: 1 }}
    />
  );
}
