import { useEffect, useEffectEvent } from 'react';
import type { LocalLoadable } from '../../../core/remoteData/LocalLoadable';
import type { StepfarePeriod } from '../../../travel/period-discounts/stepfarePeriod';
import type { NearbyPlace } from '../../../travel/places/selectablePlace';
import type { RebuySingleTicket } from '../../../travel/recent-purchases/rebuySingleTickets';
import { getStepfareTripBasedOnPosition } from './rebuyDirections';

export type NearbyStations = Exclude<LocalLoadable<NearbyPlace[]>, { state: 'hasError' }>;

/** Chooses the direction from the station that the traveller is at, unless one is chosen already. */
export function useStepfareTripBasedOnPosition(
  nearbyStations: NearbyStations,
  rebuyItem: RebuySingleTicket,
  period: StepfarePeriod,
  selection: string,
  setSelection: (selection: string) => void,
): void {
  const choose = useEffectEvent(() => {
    if (nearbyStations.state !== 'hasValue' || selection !== '') return;
    const station = getStepfareTripBasedOnPosition(nearbyStations.content, period, rebuyItem);
    if (station !== undefined) setSelection(station);
  });
  // Only new stations may change the choice.
  useEffect(() => choose(), [nearbyStations]);
}
