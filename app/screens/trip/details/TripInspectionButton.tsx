import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { canInspectTrip } from '../../../travel/trips/inspectionRules';
import type { ItineraryTrip } from '../../../travel/trips/trip';
import { InspectionButton } from '../../inspection/entry/InspectionButton';
import { openInspection } from '../../inspection/entry/openInspection';
import { useRedrawAtInspectionTimes } from '../../inspection/entry/useRedrawAtInspectionTimes';

/** Opens the trip's code for an inspection. */
export function TripInspectionButton({ trip, scrollIsOnTop }: { trip: ItineraryTrip; scrollIsOnTop: boolean }) {
  const navigation = useNavigation();
  const { bottom } = useSafeAreaInsets();
  useRedrawAtInspectionTimes();
  if (!canInspectTrip(trip)) return null;
  return (
    <InspectionButton
      onPress={() => openInspection(navigation, trip, 'trip-details')}
      scrollIsOnTop={scrollIsOnTop}
      style={{ bottom: bottom + 12 }}
      // The journey has a white background, the actions further down a grey one.
      ground={scrollIsOnTop ? 'white' : 'cloudy'}
    />
  );
}
