import moment, { type Moment } from 'moment-timezone';
import { useState } from 'react';
import { useAlertState } from '../../../components/dialogs/useAlertState';
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import type { TavoError } from '../../../core/http/TavoError';
import { useKeepFresh } from '../../../core/lifecycle/useKeepFresh';
import { waitAtMost } from '../../../core/lifecycle/waitAtMost';
import { SeatReservationStackRoute } from '../../../core/navigation/routes/SeatReservationStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useRetry } from '../../../core/remoteData/failedReads';
import type {
  ItineraryWithSeatReservation,
  LegWithSeatReservation,
} from '../../../travel/seat-reservations/itineraryWithReservations';
import { CancellationQuestion } from '../CancellationQuestion';
import { LONGEST_CANCELLATION } from '../on-ticket/useSeatCancellation';
import { seatReservationTexts as text } from '../seatReservationTexts';
import { departureItemTexts } from './departureItemTexts';
import { SeatReservationDepartures } from './SeatReservationDepartures';
import type { SeatReservationDeparturesParams } from './SeatReservationParams';
import type { TicketDirection } from './ticketStations';
import { useDepartures } from './useDepartures';

const analyticsEvents = createAnalyticsEvents('USER_CHOSE_SEAT_ON_LEG');

interface SeatReservationDeparturesContainerProps extends SeatReservationDeparturesParams {
  direction: TicketDirection;
  /** The day shown. */
  activeDate: Moment;
  isLastDayOfReservations: boolean;
  onSwitchDepartureDate: (date: Moment) => void;
  onModalClose: () => void;
}

/** A reserved train doesn't count: it stays visible after it has left. */
const beginsInPast = (itineraries: ItineraryWithSeatReservation[]): boolean =>
  itineraries.every(({ hasReservation }) => !hasReservation) &&
  itineraries
    .slice(0, 1)
    .some((first) => moment(first.departureRealTime ?? first.departureScheduled).isBefore(moment()));

const isAppTooOld = (error: unknown) => (error as Partial<TavoError>)?.json?.status === 'FAILED_OLD_APP_VERSION';

/** The departures of a day, with buttons to reserve and cancel seats. */
export function SeatReservationDeparturesContainer({
  trip,
  updateReservationData,
  onCancelReservation,
  direction,
  activeDate,
  isLastDayOfReservations,
  onSwitchDepartureDate,
  onModalClose,
}: SeatReservationDeparturesContainerProps) {
  const navigation = useNavigation();
  const { showAlert } = useAlertState();

  const tellFailure = (error: unknown) => {
    // Below the seat map, stay silent: the list shows the error later.
    if (!navigation.isFocused()) return;
    const kind = isAppTooOld(error) ? 'deprecated' : 'other';
    const words = {
      deprecated: { title: text('app_is_deprecated_title'), defaultText: text('app_is_deprecated_default_message') },
      other: {
        title: departureItemTexts('itinerary_retrieval_alert_title'),
        defaultText: departureItemTexts('itinerary_retrieval_alert_message'),
      },
    }[kind];
    showAlert({ ...words, error, onClose: onModalClose });
  };
  const departures = useDepartures({ trip, direction, activeDate, updateReservationData, onFailure: tellFailure });
  const { shown, fetchLaterItinerariesForCurrentDirection, hasFailedFetchingLater, reloadScreen } = departures;
  useRetry(shown.state === 'failed', departures.fetchItineraries);
  // Removes trains that have left while the traveller was away.
  useKeepFresh(() => (beginsInPast(shown.itineraries) ? reloadScreen() : false));
  const cancellation = useCancellation(onCancelReservation, reloadScreen);
  const hasLaterItineraries = shown.scrollForth !== '';

  const handleEndReached = () => {
    if (hasLaterItineraries && !hasFailedFetchingLater) void fetchLaterItinerariesForCurrentDirection();
  };
  const navigateToSeatMap = (leg: LegWithSeatReservation, itinerary: ItineraryWithSeatReservation) => {
    const params = { itinerary, trip, leg, onSeatReserved: reloadScreen, direction };
    navigation.navigate(SeatReservationStackRoute.SEAT_CHOOSER_SCREEN, params);
    analyticsEvents.USER_CHOSE_SEAT_ON_LEG({ from: leg.from, to: leg.to });
  };

  return (
    <>
      <SeatReservationDepartures
        itineraries={shown.itineraries}
        onEndReached={handleEndReached}
        onRefresh={departures.fetchItineraries}
        isRefreshing={false}
        isFetching={shown.state === 'loading'}
        hasFailed={shown.state === 'failed'}
        hasLaterItineraries={hasLaterItineraries}
        isFetchingLater={departures.isFetchingLater}
        footerTapped={fetchLaterItinerariesForCurrentDirection}
        onCancelReservation={cancellation.ask}
        navigateToSeatMap={navigateToSeatMap}
        isLastDayOfReservations={isLastDayOfReservations}
        trip={trip}
        activeDate={activeDate}
        changeDate={onSwitchDepartureDate}
      />
      <CancellationQuestion {...cancellation.question} />
    </>
  );
}

/** Cancels the seat on one leg, after asking for confirmation. */
function useCancellation(
  cancelSeat: SeatReservationDeparturesParams['onCancelReservation'],
  reloadScreen: () => Promise<void>,
) {
  const [askedAbout, setAskedAbout] = useState<Parameters<typeof cancelSeat>>();
  const [isCancelling, setIsCancelling] = useState(false);
  const cancel = async () => {
    if (!askedAbout || isCancelling) return;
    setIsCancelling(true);
    await waitAtMost(cancelSeat(...askedAbout), LONGEST_CANCELLATION).catch(() => undefined);
    setIsCancelling(false);
    setAskedAbout(undefined);
    await reloadScreen();
  };
  return {
    ask: (...seat: Parameters<typeof cancelSeat>) => setAskedAbout(seat),
    question: {
      isVisible: askedAbout !== undefined,
      isCancelling,
      onKeep: () => setAskedAbout(undefined),
      onCancel: cancel,
    },
  };
}
