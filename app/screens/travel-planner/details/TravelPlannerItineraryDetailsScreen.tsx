import { useAtomValue, useSetAtom } from 'jotai';
import { RESET } from 'jotai/utils';
import moment from 'moment-timezone';
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { navigationToPreviousStack } from '../../../core/navigation/stackHelpers';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { useFeatureFlag } from '../../../core/toggles/featureToggles';
import { AppHeader, AppHeaderTitle } from '../../../design-system/AppHeader';
import { Box } from '../../../design-system/Box';
import { useTheme } from '../../../design-system/OrbelProvider';
import { Text } from '../../../design-system/Text';
import { useFetchOffers } from '../../booking/offers/useFetchOffers';
import { type ItineraryV2, isBikeSuggestion, isWalkSuggestion } from '../api/itineraryV2';
import { getDurationString } from '../formatting/itineraryTimes';
import { LineAndTransportModeInformation } from '../results/card/LineAndTransportModeInformation';
import { travelPlannerTexts } from '../results/travelPlannerTexts';
import { roundTripItinerarySelectionsAtom } from '../roundTripItinerarySelectionsAtom';
import { isSingleTripType } from '../search-state/journeyState';
import { useIsSingleTripOrSelectingOutbound } from '../search-state/roundTripSelections';
import { journeyStateAtom } from '../search-state/searchAtoms';
import { useTravelPlannerFrontSearchField } from '../search-state/useTravelPlannerFrontSearchField';
import { BookmarkItineraryButton } from './bookmark/BookmarkItineraryButton';
import { AddItineraryToCalendarButton } from './calendar/AddItineraryToCalendarButton';
import { ItineraryLegCards } from './ItineraryLegCards';
import { itineraryDetailsTexts as text } from './itineraryDetailsTexts';

/** One journey in full. */
export function TravelPlannerItineraryDetailsScreen() {
  const [itinerary, setItinerary] = useState(useRouteParams<{ itinerary: ItineraryV2 }>().itinerary);
  return (
    <Box flex={1} backgroundColor="white">
      <ItineraryNavigationTopBar />
      {itinerary && <ItineraryDetailsContent itinerary={itinerary} onItineraryChanged={setItinerary} />}
    </Box>
  );
}

function ItineraryNavigationTopBar() {
  const navigation = useNavigation();
  const isSingleTrip = isSingleTripType(useAtomValue(journeyStateAtom));
  const isOutbound = useIsSingleTripOrSelectingOutbound();
  const setSelections = useSetAtom(roundTripItinerarySelectionsAtom);
  const { resetSearchField } = useTravelPlannerFrontSearchField();
  const leavePlanner = () => {
    resetSearchField();
    navigationToPreviousStack(navigation);
  };
  const leaveReturn = () => {
    setSelections(RESET);
    navigation.dispatch({ type: 'POP_TO_TOP' });
  };
  const title = isSingleTrip ? 'travel_details' : isOutbound ? 'choose_outbound' : 'choose_return';
  return (
    <AppHeader
      onGoBack={navigation.goBack}
      onClose={isSingleTrip ? leavePlanner : isOutbound ? undefined : leaveReturn}
    >
      <AppHeaderTitle variant="lg" heading={travelPlannerTexts(title)} />
    </AppHeader>
  );
}

interface ItineraryDetailsContentProps {
  itinerary: ItineraryV2;
  onItineraryChanged: (itinerary: ItineraryV2) => void;
}

function ItineraryDetailsContent({ itinerary, onItineraryChanged }: ItineraryDetailsContentProps) {
  const { spacing } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const hasBookmarks = useFeatureFlag('show-bookmark-itinerary');
  const { days, hours, minutes } = itinerary.totalDuration;
  const isOwnWay = isWalkSuggestion(itinerary) || isBikeSuggestion(itinerary);
  useFetchOffers(isOwnWay ? [] : [itinerary.id], moment(itinerary.departure));
  return (
    <ScrollView contentContainerStyle={{ paddingBottom: bottom + spacing[4] }}>
      {!isOwnWay && (
        <Box
          flexDirection="row"
          alignItems="center"
          justifyContent="space-between"
          paddingHorizontal={3}
          paddingTop={2}
        >
          <LineAndTransportModeInformation itinerary={itinerary} />
          <Text variant="sm">{getDurationString(days, hours, minutes)}</Text>
        </Box>
      )}
      <ItineraryLegCards itinerary={itinerary} onItineraryChanged={onItineraryChanged} />
      <Box paddingHorizontal={3} marginTop={2}>
        <AddItineraryToCalendarButton
          title={`${text('travel_from')} ${itinerary.from.displayName} ${text('to')} ${itinerary.to.displayName}`}
          location={itinerary.from.displayName}
          startTime={itinerary.departure}
          endTime={itinerary.arrival}
          itinerary={itinerary}
        />
        {hasBookmarks && <BookmarkItineraryButton itinerary={itinerary} />}
      </Box>
    </ScrollView>
  );
}
