import { ScrollView } from 'react-native';
import { TransportModeIcon } from '../../../../components/TransportModeIcon';
import { renderDuration } from '../../../../core/formatting/durations';
import { MainAppRoute } from '../../../../core/navigation/routes/MainAppRoute';
import { TravelPlannerStackRoute } from '../../../../core/navigation/routes/TravelPlannerStackRoute';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import type { FetchRequestState } from '../../../../core/remoteData/FetchRequestState';
import { LegMode } from '../../../../core/travel/LegMode';
import { Button } from '../../../../design-system/Button';
import { useTheme } from '../../../../design-system/OrbelProvider';
import { type ItineraryV2, isBikeSuggestion, isWalkSuggestion } from '../../api/itineraryV2';
import { travelPlannerTexts } from '../travelPlannerTexts';

/** The ways that need no ticket; nothing while they are looked for, and when there is none. */
export function NonRideItinerariesContainer({ state }: { state: FetchRequestState<ItineraryV2[]> }) {
  const { spacing } = useTheme();
  if (state.type !== 'success' || state.body.length === 0) return null;
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={{ flexGrow: 0 }}
      contentContainerStyle={{ gap: spacing[1], paddingHorizontal: spacing[3], paddingTop: spacing[2] }}
    >
      <NonRideItinerariesButtons itineraries={state.body} />
    </ScrollView>
  );
}

function NonRideItinerariesButtons({ itineraries }: { itineraries: ItineraryV2[] }) {
  const navigation = useNavigation();
  const ways = [
    { mode: LegMode.WALK, itinerary: itineraries.find(isWalkSuggestion), label: 'walk_itinerary_accessibility_label' },
    { mode: LegMode.BIKE, itinerary: itineraries.find(isBikeSuggestion), label: 'bike_itinerary_accessibility_label' },
  ] as const;
  const open = (itinerary: ItineraryV2) =>
    navigation.navigate(MainAppRoute.TRAVEL_PLANNER_STACK, {
      screen: TravelPlannerStackRoute.TRAVEL_PLANNER_ITINERARY_DETAILS,
      params: { itinerary },
    });
  return ways.map(
    ({ mode, itinerary, label }) =>
      itinerary && (
        <Button
          key={mode}
          variant="tertiary"
          size="sm"
          backgroundColor="white"
          leftIcon={<TransportModeIcon mode={mode} variant="outline" />}
          accessibilityLabel={`${travelPlannerTexts(label)}, ${renderDuration(itinerary.totalDuration)}`}
          onPress={() => open(itinerary)}
        >
          {renderDuration(itinerary.totalDuration)}
        </Button>
      ),
  );
}
