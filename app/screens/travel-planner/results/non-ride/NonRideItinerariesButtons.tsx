import { renderDuration } from '../../../../core/formatting/durations';
import { MainAppRoute } from '../../../../core/navigation/routes/MainAppRoute';
import { TravelPlannerStackRoute } from '../../../../core/navigation/routes/TravelPlannerStackRoute';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import { Button } from '../../../../design-system/Button';
import { type ItineraryV2, isBikeSuggestion, isWalkSuggestion } from '../../../../travel/itineraries/itineraryV2';
import { LegMode } from '../../../../travel/legs/LegMode';
import { TransportModeIcon } from '../../../../travel/legs/TransportModeIcon';
import { searchResultTexts } from '../searchResultTexts';

interface NonRideItineraryButtonProps {
  itinerary: ItineraryV2;
  mode: LegMode;
  accessibilityLabel: string;
  onPress: () => void;
}

function NonRideItineraryButton({ itinerary, mode, accessibilityLabel, onPress }: NonRideItineraryButtonProps) {
  const duration = renderDuration(itinerary.totalDuration);
  return (
    <Button
      variant="tertiary"
      size="sm"
      backgroundColor="white"
      leftIcon={<TransportModeIcon mode={mode} variant="outline" />}
      accessibilityLabel={`${accessibilityLabel}, ${duration}`}
      onPress={onPress}
    >
      {duration}
    </Button>
  );
}

/** Buttons for walking or cycling the whole way. */
export function NonRideItinerariesButtons({ itineraries }: { itineraries: ItineraryV2[] }) {
  const navigation = useNavigation();
  const ways = [
    { mode: LegMode.WALK, itinerary: itineraries.find(isWalkSuggestion), label: 'walk_itinerary_accessibility_label' },
    { mode: LegMode.BIKE, itinerary: itineraries.find(isBikeSuggestion), label: 'bike_itinerary_accessibility_label' },
  ] as const;
  return ways.map(
    ({ mode, itinerary, label }) =>
      itinerary && (
        <NonRideItineraryButton
          key={mode}
          itinerary={itinerary}
          mode={mode}
          accessibilityLabel={searchResultTexts(label)}
          onPress={() =>
            navigation.navigate(MainAppRoute.TRAVEL_PLANNER_STACK, {
              screen: TravelPlannerStackRoute.TRAVEL_PLANNER_ITINERARY_DETAILS,
              params: { itinerary },
            })
          }
        />
      ),
  );
}
