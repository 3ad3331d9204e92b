import { useMemo } from 'react';
import { useFeatureFlag } from '../../../core/toggles/featureToggles';
import type { ItineraryV2 } from '../../../travel/itineraries/itineraryV2';
import type { TrainLeg } from '../../../travel/legs/Leg';
import { isTrainLeg } from '../../../travel/legs/legPredicates';

export const DisplayRule = {
  /** Without being asked for. */
  SHOW_ALWAYS: 'SHOW_ALWAYS',
  /** When the traveller chooses so in the map's settings. */
  TOGGLED_BY_USER: 'TOGGLED_BY_USER',
  NEVER: 'NEVER',
} as const;

export type DisplayRule = (typeof DisplayRule)[keyof typeof DisplayRule];

export interface VehiclePositions {
  displayRule: DisplayRule;
  /** Those whose vehicles can be followed. */
  legs: TrainLeg[];
}

/** Whether and for which legs of a journey the map shows vehicles. */
export function useVehiclePositions({ legs }: Pick<ItineraryV2, 'legs'>): VehiclePositions {
  const isLive = useFeatureFlag('show-live-map');
  return useMemo(
    () => ({ displayRule: isLive ? DisplayRule.SHOW_ALWAYS : DisplayRule.NEVER, legs: legs.filter(isTrainLeg) }),
    [isLive, legs],
  );
}
