import { type ReactElement, useEffect, useRef, useState } from 'react';
import type { Navigation } from '../../../core/navigation/useNavigation';
import { Box } from '../../../design-system/Box';
import { ContentLoader } from '../../../design-system/ContentLoader';
import {
  getFirstTicketId,
  getTicketIdOfType,
  isSeasonTicketBus,
} from '../../../travel/seat-reservations/reservationTickets';
import { JourneyType } from '../../../travel/trips/ticketEnumerations';
import type { Trip } from '../../../travel/trips/trip';
import { CancellationQuestion } from '../CancellationQuestion';
import { ActiveSeatReservations } from './ActiveSeatReservations';
import { getReservationsOfToday } from './getReservationsOfToday';
import { InformationCardContainer } from './InformationCardContainer';
import { useReservedSeats } from './useReservedSeats';

interface SeatReservationProps {
  trip: Trip;
  navigation: Navigation;
  /** Shown next to the title. */
  infoComponent: ReactElement;
  scrollToBeginningOfSeatReservation?: () => void;
}

/** Milliseconds until the list has closed the gap of the cancelled journey. */
const SCROLL_DELAY = 500;

const getTicketId = (trip: Trip) =>
  isSeasonTicketBus(trip) ? getFirstTicketId(trip) : getTicketIdOfType(trip, JourneyType.SEASON_STATION);

/** The seats that are reserved with a season ticket: how many today, and each journey with a button that cancels it. */
export function SeatReservation({
  trip,
  navigation,
  infoComponent,
  scrollToBeginningOfSeatReservation,
}: SeatReservationProps) {
  const seats = useReservedSeats(trip, getTicketId(trip), navigation);
  const { journeyReservations } = seats;
  const [askedAbout, setAskedAbout] = useState<number>();
  const [cancelling, setCancelling] = useState<number>();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const handleCancelReservation = async (reservationId: number) => {
    setCancelling(reservationId);
    const isCancelled = await seats.cancelJourney(reservationId);
    setCancelling(undefined);
    void seats.fetchReservationData();
    if (isCancelled && scrollToBeginningOfSeatReservation) {
      timer.current = setTimeout(scrollToBeginningOfSeatReservation, SCROLL_DELAY);
    }
  };

  return (
    <Box>
      {seats.isFetchingReservationData ? (
        <ContentLoader marginBottom={3} />
      ) : (
        <Box gap={3}>
          <InformationCardContainer
            infoComponent={infoComponent}
            appDeprecated={seats.appDeprecated}
            appDeprecatedMessage={seats.appDeprecatedMessage}
            reservationStatusToday={seats.seatReservationData && getReservationsOfToday(journeyReservations)}
            navigateToSeatDepartures={seats.navigateToSeatDepartures}
          />
          <ActiveSeatReservations
            journeyReservations={journeyReservations}
            cancelling={cancelling}
            onCancelReservation={setAskedAbout}
          />
        </Box>
      )}
      <CancellationQuestion
        isVisible={askedAbout !== undefined}
        onKeep={() => setAskedAbout(undefined)}
        onCancel={() => {
          setAskedAbout(undefined);
          if (askedAbout !== undefined) void handleCancelReservation(askedAbout);
        }}
      />
    </Box>
  );
}
