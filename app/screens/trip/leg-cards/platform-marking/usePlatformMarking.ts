import { useFeatureFlag } from '../../../../core/toggles/featureToggles';
import type { BoughtLeg } from '../../../../travel/trips/boughtLeg';
import { extractDataForPlatformMarking } from './extractDataForPlatformMarking';

/** Null if it isn't known where the traveller's wagon stops. */
export function usePlatformMarking(leg?: BoughtLeg) {
  const isOn = useFeatureFlag('show-platform-marking-on-tickets');
  const data = isOn && leg ? extractDataForPlatformMarking(leg) : null;
  return data && data.platformDetails.sectors.length > 0 ? data : null;
}
