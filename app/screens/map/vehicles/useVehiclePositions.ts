import { useMemo } from 'react';
import { useFeatureFlag } from '../../../core/toggles/featureToggles';
import type { ItineraryV2 } from '../../../travel/itineraries/itineraryV2';
import type { TrainLeg } from '../../../travel/legs/Leg';
import { isTrainLeg } from '../../../travel/legs/legPredicates';

export const DisplayRule = {
  /** Shows vehicles by default. */
  SHOW_ALWAYS: 'SHOW_ALWAYS',
  /** Shows vehicles if the traveller enables them in the map's settings. */
  TOGGLED_BY_USER: 'TOGGLED_BY_USER',
  NEVER: 'NEVER',
} as const;

export type DisplayRule = (typeof DisplayRule)[keyof typeof DisplayRule];

export interface VehiclePositions {
  displayRule: DisplayRule;
  /** The legs whose vehicles can be followed. */
  legs: TrainLeg[];
}

/** Whether the map shows vehicles, and for which legs. */
export function useVehiclePositions({ legs }: Pick<ItineraryV2, 'legs'>): VehiclePositions {
  const isLive = useFeatureFlag('show-live-map');
  return useMemo(
    () => ({ displayRule: isLive ? DisplayRule.SHOW_ALWAYS : DisplayRule.NEVER, legs: legs.filter(isTrainLeg) }),
    [isLive, legs],
  );
}
