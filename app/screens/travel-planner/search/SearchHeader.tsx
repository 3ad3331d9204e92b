import { useAtomValue, useSetAtom } from 'jotai';
import { RESET } from 'jotai/utils';
import { Animated } from 'react-native';
import { analyticsEvents } from '../../../core/analytics/analyticsEvents';
import { DateFormat, getFormattedDate } from '../../../core/formatting/DateFormat';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { BackButton } from '../../../design-system/BackButton';
import { Box } from '../../../design-system/Box';
import { CloseButton } from '../../../design-system/CloseButton';
import { Heading } from '../../../design-system/Heading';
import { IconButton } from '../../../design-system/IconButton';
import { FilterOutline24Icon } from '../../../design-system/icons';
import { useTheme } from '../../../design-system/OrbelProvider';
import { SafeAreaBox } from '../../../design-system/SafeAreaBox';
import { Text } from '../../../design-system/Text';
import { usePassengerSelectorButtonText } from '../../passengers/passenger/usePassengerSelectorButtonText';
import { roundTripItinerarySelectionsAtom } from '../roundTripItinerarySelectionsAtom';
import {
  type DepartureSelection,
  getDisplayTextForDepartureSelectionValue,
  getDisplayTextOfDepartureSelectionType,
  getMomentForDepartureSelection,
} from '../search-state/departureSelection';
import { isRoundTripType, type JourneyState } from '../search-state/journeyState';
import { getDisplayTextPlaceInputSelection, isSelectedPlace } from '../search-state/placeInputSelection';
import { useIsSingleTripOrSelectingOutbound } from '../search-state/roundTripSelections';
import { useForcedScrollViewMargin, useScrollAnimationValue } from '../search-state/scrollValues';
import { fromAtom, journeyStateAtom, toAtom } from '../search-state/searchAtoms';
import { searchFormTexts } from './searchFormTexts';

interface SearchHeaderProps {
  onGoBack?: () => void;
  onOpenSearchSettings: () => void;
}

/** Says what to choose next, and what was searched for once the form has scrolled away. */
export function SearchHeader({ onGoBack, onOpenSearchSettings }: SearchHeaderProps) {
  const navigation = useNavigation();
  const journeyState = useAtomValue(journeyStateAtom);
  const setSelections = useSetAtom(roundTripItinerarySelectionsAtom);
  const isOutbound = useIsSingleTripOrSelectingOutbound();
  const hasPlaces = [useAtomValue(fromAtom), useAtomValue(toAtom)].every(isSelectedPlace);
  const [scroll] = useScrollAnimationValue();
  return (
    <SafeAreaBox
      safeEdges={['top']}
      backgroundColor="seaMist"
      flexDirection="row"
      alignItems="center"
      justifyContent="space-between"
      minHeight={54}
      paddingHorizontal={3}
    >
      {onGoBack ? (
        <BackButton
          size="sm"
          zIndex="docked"
          onPress={() => {
            analyticsEvents.BACK_BUTTON({ origin: 'multimodal-booking-avganger' });
            onGoBack();
            if (isRoundTripType(journeyState)) setSelections(RESET);
          }}
        />
      ) : (
        <Box />
      )}
      {hasPlaces && scroll && (
        <>
          <HeaderActionText />
          {isOutbound && <Summary onOpenSearchSettings={onOpenSearchSettings} />}
        </>
      )}
      {!isOutbound && (
        <CloseButton
          size="sm"
          zIndex="docked"
          onPress={() => {
            setSelections(RESET);
            navigation.dispatch({ type: 'POP_TO_TOP' });
          }}
        />
      )}
    </SafeAreaBox>
  );
}

function HeaderActionText() {
  const isRoundTrip = isRoundTripType(useAtomValue(journeyStateAtom));
  const isOutbound = useIsSingleTripOrSelectingOutbound();
  const roundTripKey = isOutbound ? 'select_outbound' : 'select_return';
  return (
    <Box position="absolute" left={0} right={0} alignItems="center">
      <Heading variant="sm" color="darkTeal" textAlign="center">
        {searchFormTexts(isRoundTrip ? roundTripKey : 'select_departure')}
      </Heading>
    </Box>
  );
}

function Summary({ onOpenSearchSettings }: { onOpenSearchSettings: () => void }) {
  const { colors } = useTheme();
  const [scroll] = useScrollAnimationValue();
  const [margin] = useForcedScrollViewMargin();
  const top = margin?.top ?? 0;
  const opacity =
    scroll && top > 0
      ? scroll.nativeEvent.contentOffset.y.interpolate({
          inputRange: [top / 2, top],
          outputRange: [0, 1],
          extrapolate: 'clamp',
        })
      : 0;
  return (
    <Animated.View
      style={{
        position: 'absolute',
        left: 54,
        right: 12,
        top: 0,
        bottom: 0,
        flexDirection: 'row',
        alignItems: 'center',
        backgroundColor: colors.seaMist,
        opacity,
      }}
    >
      <HeaderSummaryText />
      <IconButton
        variant="ghost"
        size="sm"
        hitSlop={6}
        icon={<FilterOutline24Icon color="darkTeal" />}
        accessibilityLabel={searchFormTexts('change_travel_choices')}
        onPress={onOpenSearchSettings}
      />
    </Animated.View>
  );
}

const BREAK_HERE = '\u200B';
/** It gets a line of its own. */
const LONG_PASSENGER_TEXT = 15;

function HeaderSummaryText() {
  const places = [useAtomValue(fromAtom), useAtomValue(toAtom)].map(getDisplayTextPlaceInputSelection);
  const journey = getJourneyStateText(useAtomValue(journeyStateAtom));
  const passengers = usePassengerSelectorButtonText(false);
  const lines = passengers.length < LONG_PASSENGER_TEXT ? [`${journey}, ${passengers}`] : [journey, passengers];
  return (
    <Box flex={1} alignItems="center">
      <Text variant="sm" fontWeight="bold" color="darkTeal" textAlign="center" numberOfLines={1}>
        {places.join(`–${BREAK_HERE}`)}
      </Text>
      {lines.map((line) => (
        <Text key={line} variant="xs" color="darkTeal" numberOfLines={1}>
          {line}
        </Text>
      ))}
    </Box>
  );
}

export function getJourneyStateText(state: JourneyState): string {
  if (isRoundTripType(state)) {
    const format = (selection: DepartureSelection) =>
      getFormattedDate(getMomentForDepartureSelection(selection), DateFormat.DateShortMonth);
    return `${format(state.departureSearchTime)}–${format(state.returnSearchTime)}`;
  }
  const { departureSearchTime } = state;
  return (
    getDisplayTextForDepartureSelectionValue(departureSearchTime) ||
    getDisplayTextOfDepartureSelectionType(departureSearchTime)
  );
}
