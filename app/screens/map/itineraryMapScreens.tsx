import { analyticsEvents } from '../../core/analytics/analyticsEvents';
import { useNavigation } from '../../core/navigation/useNavigation';
import { useRouteParams } from '../../core/navigation/useRouteParams';
import type { ItineraryV2 } from '../../travel/itineraries/itineraryV2';
import type { Leg } from '../../travel/legs/Leg';
import { ItineraryMap } from './ItineraryMap';

interface ItineraryMapParams {
  itinerary: ItineraryV2;
  selectedLeg?: Leg;
}

function MapOfRoute({ onNavigateBack }: { onNavigateBack: () => void }) {
  const { itinerary, selectedLeg } = useRouteParams<ItineraryMapParams>();
  return (
    <ItineraryMap itinerary={itinerary as ItineraryV2} selectedLeg={selectedLeg} onNavigateBack={onNavigateBack} />
  );
}

/** A map with live train positions, for found and bought journeys. */
export const ItineraryLiveMap = () => <MapOfRoute onNavigateBack={useNavigation().goBack} />;

/** The map of a bought trip without live positions. */
export const TripDetailsMapScreen = () => <MapOfRoute onNavigateBack={useNavigation().goBack} />;

/** The map of a found journey without live positions. */
export function TravelplannerDetailsMap() {
  const navigation = useNavigation();
  const goBack = () => {
    analyticsEvents.BACK_BUTTON({ origin: 'multimodal-booking-avgangsdetaljer' });
    navigation.goBack();
  };
  return <MapOfRoute onNavigateBack={goBack} />;
}
