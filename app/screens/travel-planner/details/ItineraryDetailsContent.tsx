/*
 * Shows one journey with its header, leg cards, buttons and dialogs. The journey and the progress
 * of a changed departure come from the parent in itineraryState, and changes go back through
 * setItineraryState, so no copy is kept here. The header, the leg cards, the map button and the
 * live position dialog all open the map through navigateToMap, which picks the screen by feature
 * flag.
 */
import { memo, useEffect } from 'react';
import { DialogBox } from '../../../components/dialogs/DialogBox';
import { LogSource } from '../../../core/logging/LogSource';
import { remoteLogger } from '../../../core/logging/remoteLogger';
import { TravelPlannerStackRoute } from '../../../core/navigation/routes/TravelPlannerStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useFeatureFlag } from '../../../core/toggles/featureToggles';
import { Box } from '../../../design-system/Box';
import { useTheme } from '../../../design-system/OrbelProvider';
import { ItineraryDetailsHeader } from '../../../travel/itineraries/ItineraryDetailsHeader';
import {
  isAnyLegTavoTrain,
  tripConsistingOfTavoTrainAndOtherTransport,
} from '../../../travel/leg-cards/live/isAnyLegTavoTrain';
import type { Leg } from '../../../travel/legs/Leg';
import type { ItineraryOfferRemoteData } from '../../../travel/offers/ItineraryOfferProvider';
import { BookmarkItineraryButton } from './bookmark/BookmarkItineraryButton';
import { AddItineraryToCalendarButton } from './calendar/AddItineraryToCalendarButton';
import { changeDepartureTexts } from './changeDepartureTexts';
import type { ItineraryDetailsState, SetItineraryState } from './ItineraryDetailsState';
import { itineraryDetailsTexts } from './itineraryDetailsTexts';
import { LivePositionDialog } from './LivePositionDialog';
import { ItineraryLegCards } from './leg-cards/ItineraryLegCards';
import { KestrinMessage } from './leg-cards/KestrinMessage';
import { OpenMapButton } from './map/OpenMapButton';

interface ItineraryDetailsContentProps {
  itineraryState: ItineraryDetailsState;
  setItineraryState: SetItineraryState;
  /**
   * Not shown here, only passed on to the map screen.
   */
  itineraryOfferRemoteData: ItineraryOfferRemoteData;
}

/** Everything about one journey except buying it. Memoised, so that it doesn't re-render while the price loads. */
export const ItineraryDetailsContent = memo(function ItineraryDetailsContent({
  itineraryState,
  setItineraryState,
  itineraryOfferRemoteData,
}: ItineraryDetailsContentProps) {
  const { spacing } = useTheme();
  const navigation = useNavigation();
  const hasBookmarks = useFeatureFlag('show-bookmark-itinerary');
  const hasLiveMap = useFeatureFlag('show-live-map');
  const { itinerary, isChangingDeparture = false } = itineraryState;
  const hasTrain = isAnyLegTavoTrain(itinerary.legs);
  // The map button is left out in one case only: the live map is on, the journey has a train of
  // this kind, and the check for a combination with other transport fails. The live position
  // dialog is then still a way to the map, and the calendar button gets a top margin to make up
  // for the missing row.
  const hasMapRow = !hasLiveMap || !hasTrain || tripConsistingOfTavoTrainAndOtherTransport(itinerary.legs);

  // The empty dependency list logs once per mounting, so replacing the journey by changing a
  // departure doesn't count as opening it again.
  useEffect(() => {
    remoteLogger.info(LogSource.DEVIATION, 'Journey details opened from travel search');
  }, []);

  // Without a leg, the map is opened for the journey as a whole. The buttons call this through an
  // arrow function, so that a press event can't be mistaken for the leg.
  const navigateToMap = (selectedLeg?: Leg) => {
    remoteLogger.info(LogSource.DEVIATION, 'Map-view opened from travel search');
    const { ITINERARY_LIVE_MAP, TRAVEL_PLANNER_ITINERARY_DETAILS_MAP } = TravelPlannerStackRoute;
    // Both screens take the same parameters. These are the values at the time of the press, so
    // later changes to the state here don't reach a map that is already open.
    navigation.navigate(hasLiveMap ? ITINERARY_LIVE_MAP : TRAVEL_PLANNER_ITINERARY_DETAILS_MAP, {
      itinerary,
      selectedLeg,
      itineraryState,
      itineraryOfferRemoteData,
    });
  };
  // While another departure is being fetched, the content stays readable at half opacity but takes
  // no touches, which keeps a second change from being started on top of the first. The busy
  // attribute tells assistive technology the same.
  return (
    <Box
      aria-busy={isChangingDeparture}
      pointerEvents={isChangingDeparture ? 'none' : 'auto'}
      opacity={isChangingDeparture ? 0.5 : 1}
    >
      <ItineraryDetailsHeader
        itinerary={itinerary}
        onLegSelected={navigateToMap}
        style={{ paddingHorizontal: spacing[3], paddingTop: spacing[1] }}
      />
      <KestrinMessage itinerary={itinerary} />
      <ItineraryLegCards
        itinerary={itinerary}
        onLegSelected={navigateToMap}
        navigateToMap={() => navigateToMap()}
        setItineraryState={setItineraryState}
      />
      <Box paddingHorizontal={3} marginTop={2} marginBottom={4}>
        {hasMapRow && <OpenMapButton onPress={() => navigateToMap()} />}
        <AddItineraryToCalendarButton
          startTime={itinerary.departure}
          endTime={itinerary.arrival}
          itinerary={itinerary}
          style={!hasMapRow && { marginTop: spacing[4] }}
        />
        {hasBookmarks && <BookmarkItineraryButton itinerary={itinerary} />}
      </Box>
      {hasLiveMap && hasTrain && <LivePositionDialog onShowMap={navigateToMap} />}
      <ChangeFailedDialog itineraryState={itineraryState} setItineraryState={setItineraryState} />
    </Box>
  );
});

type ChangeFailedDialogProps = Pick<ItineraryDetailsContentProps, 'itineraryState' | 'setItineraryState'>;

/**
 * Serves two kinds of failure. With a refusal, the heading is about a too early return and the
 * refusal itself is the text; without one, both come from the general error texts.
 */
function ChangeFailedDialog({ itineraryState, setItineraryState }: ChangeFailedDialogProps) {
  const { showErrorMessage, refusal } = itineraryState;
  // Updates from the latest state, so closing can't bring back an older journey. Only the flag is
  // cleared: a refusal stays behind, so code that shows the dialog again must also set or remove
  // it, or the old reason would appear.
  const close = () => setItineraryState((state) => ({ ...state, showErrorMessage: false }));
  return (
    <DialogBox
      isVisible={showErrorMessage}
      header={refusal ? itineraryDetailsTexts('return_too_early') : changeDepartureTexts('error_header').trim()}
      text={refusal ?? changeDepartureTexts('error_alternative_itinerary')}
      primaryButtonText={changeDepartureTexts('ok')}
      onPrimaryButtonPressed={close}
      onClose={close}
    />
  );
}
