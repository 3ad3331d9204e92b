import { useState } from 'react';
import type { LocalOperatorPlace } from '../../travel/orders/LocalOperatorPlace';
import type { SelectablePlace } from '../../travel/places/selectablePlace';
import { useViaZones } from '../stop-and-zone-search/useViaZones';
import { toLocalOperatorPlace } from './toLocalOperatorPlace';

interface Stops {
  operatorId: string | undefined;
  from: LocalOperatorPlace | undefined;
  to: LocalOperatorPlace | undefined;
}

const getKey = ({ operatorId, from, to }: Stops) => `${operatorId} ${from?.zoneNsrCode} ${to?.zoneNsrCode}`;

/** Where the journey begins and ends, and the zone between that can be added. */
export function useZoneStops(operatorId?: string) {
  const [chosen, setChosen] = useState<Stops>();
  const { resetViaZones, ...viaZones } = useViaZones();
  // Stops of another operator mean nothing to this one.
  const stops = chosen?.operatorId === operatorId ? chosen : undefined;
  return {
    stops,
    /** Chosen, but without a zone that a ticket could be for. */
    hasStopWithoutZone: stops !== undefined && !(stops.from && stops.to),
    /** Gives whether they are the same as before: whoever enters them once more wants another answer. */
    selectStops(from: SelectablePlace, to: SelectablePlace): boolean {
      const next = { operatorId, from: toLocalOperatorPlace(from), to: toLocalOperatorPlace(to) };
      if (!chosen || getKey(next) !== getKey(chosen)) resetViaZones();
      setChosen(next);
      return JSON.stringify(next) === JSON.stringify(stops);
    },
    forgetStops: () => setChosen(undefined),
    viaZones: { ...viaZones, availableViaZone: stops && viaZones.availableViaZone },
  };
}
