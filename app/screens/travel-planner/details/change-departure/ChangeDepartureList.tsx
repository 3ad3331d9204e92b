import { useStore } from 'jotai';
import moment from 'moment-timezone';
import { useCallback, useEffect, useRef, useState } from 'react';
import { Animated, Platform, type ViewInstance } from 'react-native';
import { useDisclosure } from '../../../../components/dialogs/useDisclosure';
import { useReveal } from '../../../../components/layout/RevealingScrollView';
import { LoadFailure } from '../../../../components/messages/LoadFailure';
import type { FetchRequestState } from '../../../../core/remoteData/FetchRequestState';
import { useScreenData } from '../../../../core/remoteData/useScreenData';
import { Box } from '../../../../design-system/Box';
import { ExpandableBox } from '../../../../design-system/ExpandableBox';
import { Text } from '../../../../design-system/Text';
import type { ItineraryV2 } from '../../../../travel/itineraries/itineraryV2';
import { useHighlightedItems } from '../../../../travel/leg-cards/HighlightedItineraryItemsContextProvider';
import { TravelPlannerButton } from '../../../../travel/leg-cards/TravelPlannerButton';
import type { PublicTransportLeg } from '../../../../travel/legs/Leg';
import { earliestReturnSelector } from '../../../../travel/search/roundTripSelections';
import { travelPlannerRules } from '../../travelPlannerRules';
import { changeDepartureTexts } from '../changeDepartureTexts';
import type { SetItineraryState } from '../ItineraryDetailsState';
import { itineraryDetailsTexts } from '../itineraryDetailsTexts';
import { getDepartureTimeOfLeg, getMinimizedListOfAlternatives } from './alternativeDepartures';
import { ChangeDepartureModal } from './ChangeDepartureModal';
import { fetchItineraryLegAlternatives, type ItineraryLegAlternative } from './legAlternativesApi';
import { type InlineEntry, renderItem } from './renderItem';
import { useChangeDeparture } from './useChangeDeparture';

/** One row for each departure, and one for the link to more. */
const ROWS = [...Array(travelPlannerRules.departuresToChangeTo + 1).keys()];
const UNFOLDING_TIME = 200;
const ROW_DELAY = 40;
const MINUTE = 60_000;

interface ChangeDepartureListProps {
  leg: PublicTransportLeg;
  itinerary: ItineraryV2;
  setItineraryState: SetItineraryState;
}

/** The next departures of a leg. Pressing one puts it into the journey. */
export function ChangeDepartureList({ leg, itinerary, setItineraryState }: ChangeDepartureListProps) {
  const [isExpanded, setIsExpanded] = useState(false);
  const modal = useDisclosure();
  const list = useRef<ViewInstance>(null);
  const reveal = useReveal();
  const { changeDeparture } = useHighlightedItems();
  const change = useChangeDeparture({ leg, itinerary, setItineraryState });
  const store = useStore();
  const fetchAlternatives = useCallback(async () => {
    const { alternatives } = await fetchItineraryLegAlternatives(itinerary.id, leg.id);
    const earliest = store.get(earliestReturnSelector);
    return earliest ? alternatives.filter((one) => !leavesBefore(one, earliest)) : alternatives;
  }, [itinerary.id, leg.id, store]);
  const [state, load] = useScreenData(fetchAlternatives, [], { period: MINUTE, isOnDemand: true });
  const { rotation, rows } = useUnfolding(isExpanded, state.type);
  const toggle = () => {
    if (!isExpanded && state.type !== 'success') load();
    setIsExpanded(!isExpanded);
  };
  const label = changeDepartureTexts('choose_another_departure');
  return (
    <Box ref={list} alignItems="flex-start" onLayout={() => isExpanded && reveal(list.current)}>
      <TravelPlannerButton
        accessibilityLabel={label}
        animationValue={rotation}
        isExpanded={isExpanded}
        onPress={toggle}
        style={changeDeparture.type === 'hightlighted' && { backgroundColor: changeDeparture.color }}
      >
        <Text variant="sm">{label}</Text>
      </TravelPlannerButton>
      <Box alignSelf="stretch">
        <ExpandableBox isExpanded={isExpanded}>
          {getEntries(state, leg, change, modal.onOpen).map((entry, index) =>
            renderItem(entry, rows[index] as Animated.Value, index),
          )}
          <Problem state={state} leg={leg} onRetry={load} />
        </ExpandableBox>
      </Box>
      {state.type === 'success' && (
        <ChangeDepartureModal
          isVisible={modal.isOpen}
          onClose={modal.onClose}
          originalLeg={leg}
          alternativeDepartures={state.body}
          onAlternativeChosen={change}
        />
      )}
    </Box>
  );
}

const leavesBefore = ({ leg }: ItineraryLegAlternative, time: string) =>
  getDepartureTimeOfLeg(leg).isBefore(moment(time));

type AlternativesState = FetchRequestState<ItineraryLegAlternative[]>;

const hasOthers = (alternatives: ItineraryLegAlternative[], { id }: PublicTransportLeg) =>
  alternatives.some(({ leg }) => leg.id !== id);

function getEntries(
  state: AlternativesState,
  original: PublicTransportLeg,
  change: (alternative: ItineraryLegAlternative) => void,
  seeMore: () => void,
): InlineEntry[] {
  if (state.type === 'loading') return ROWS.map(() => ({ type: 'loader' }));
  if (state.type !== 'success' || !hasOthers(state.body, original)) return [];
  const shown = getMinimizedListOfAlternatives(state.body, travelPlannerRules.departuresToChangeTo, original);
  const entries = shown.map((alternative): InlineEntry => {
    const isOriginalLeg = alternative.leg.id === original.id;
    const item = { alternative, isOriginalLeg, onPress: () => change(alternative), timezone: original.from.timezone };
    return { type: 'alternative-departure', item };
  });
  const hasMore = shown.length < state.body.length;
  return hasMore ? [...entries, { type: 'see-more-departures-button', item: { onPress: seeMore } }] : entries;
}

interface ProblemProps {
  state: AlternativesState;
  leg: PublicTransportLeg;
  onRetry: () => void;
}

function Problem({ state, leg, onRetry }: ProblemProps) {
  if (state.type === 'error') {
    return (
      <LoadFailure message={changeDepartureTexts('something_went_wrong').trim()} onRetry={onRetry} marginVertical={2} />
    );
  }
  if (state.type !== 'success' || hasOthers(state.body, leg)) return null;
  return (
    <Text variant="sm" marginVertical={2}>
      {itineraryDetailsTexts('no_other_departures')}
    </Text>
  );
}

const moveTo = (value: Animated.Value, toValue: number) =>
  Animated.timing(value, { toValue, duration: UNFOLDING_TIME, useNativeDriver: Platform.OS !== 'web' });

/** Turns the button's arrow and shows the rows one after the other. */
function useUnfolding(isExpanded: boolean, content: string) {
  const [rotation] = useState(() => new Animated.Value(0));
  const [rows] = useState(() => ROWS.map(() => new Animated.Value(0)));
  useEffect(() => moveTo(rotation, Number(isExpanded)).start(), [isExpanded, rotation]);
  // Replacing a row ends its animation, so the animation restarts when the content changes.
  useEffect(() => {
    const unfolding = Animated.stagger(
      ROW_DELAY,
      rows.map((row) => moveTo(row, Number(isExpanded))),
    );
    unfolding.start();
    return () => unfolding.stop();
  }, [isExpanded, content, rows]);
  return { rotation, rows };
}
