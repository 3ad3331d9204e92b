import { FullScreenModalBasic } from '../../../components/dialogs/FullScreenModalBasic';
import { useIsScreenReaderEnabled } from '../../../components/screenReaderState';
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { closeScreen } from '../../../core/navigation/stackHelpers';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { Box } from '../../../design-system/Box';
import { SafeAreaBox } from '../../../design-system/SafeAreaBox';
import { ReservingSeatStatusModal } from './ReservingSeatStatusModal';
import { SeasonSeatChooserWebView } from './SeasonSeatChooserWebView';
import { SeatChooserFailedView } from './SeatChooserFailedView';
import { SeatChooserHeader } from './SeatChooserHeader';
import { Status } from './Status';
import { type SeatChooserParams, useReserveSeat } from './useReserveSeat';

const analyticsEvents = createAnalyticsEvents('OPEN_SEATMAP_WITHOUT_RESERVING_SEAT');
const accommodationConfiguration = { specificationValue: 'SEAT_SELECTION', numberOfTravellers: 1 };
const IN_MODAL: Status[] = [
  Status.isReservingSeat,
  Status.seatReservedSuccessfully,
  Status.reservingSeatFailed,
  Status.reservingSeatUnclear,
];

/** A restored browser page may lead here without a train: there is nothing to show then. */
export function SeatChooserScreen() {
  const params = useRouteParams<SeatChooserParams>();
  return params.leg ? <SeatChooser {...(params as SeatChooserParams)} /> : null;
}

/** The seat map of one train, and how the reservation of the chosen seat goes. */
function SeatChooser(params: SeatChooserParams) {
  const { leg, itinerary } = params;
  const navigation = useNavigation();
  const screenReaderEnabled = useIsScreenReaderEnabled();
  const { status, handleReserveSeat, reserveSeatAutomatically, onError } = useReserveSeat(params, () =>
    closeScreen(navigation),
  );
  const goBack = () => {
    navigation.goBack();
    analyticsEvents.OPEN_SEATMAP_WITHOUT_RESERVING_SEAT();
  };
  return (
    <Box flex={1} backgroundColor="white">
      <SafeAreaBox safeEdges={['top', 'left', 'right']} backgroundColor="white">
        <SeatChooserHeader
          leg={leg}
          itinerary={itinerary}
          goBack={goBack}
          screenReaderEnabled={screenReaderEnabled}
          onReserveSeatAutomatically={reserveSeatAutomatically}
        />
      </SafeAreaBox>
      {status === Status.seatChooserVisible ? (
        <SeasonSeatChooserWebView
          leg={leg}
          accommodationConfiguration={accommodationConfiguration}
          onReserveSeat={handleReserveSeat}
          onError={onError}
          goBack={goBack}
        />
      ) : null}
      {status === Status.showingSeatChooserFailed ? (
        <SeatChooserFailedView onGoBack={navigation.goBack} onReserveSeatAutomatically={reserveSeatAutomatically} />
      ) : null}
      {/* The back button must not close this while a reservation is running. */}
      <FullScreenModalBasic isVisible={IN_MODAL.includes(status)} onClose={() => {}}>
        <ReservingSeatStatusModal status={status} onClose={navigation.goBack} />
      </FullScreenModalBasic>
    </Box>
  );
}
