import type { LocalOperatorPlace } from '../../travel/orders/LocalOperatorPlace';
import type { SelectablePlace } from '../../travel/places/selectablePlace';
import { useStopsOfOperator } from '../stop-and-zone-search/useStopsOfOperator';
import { useViaZones } from '../stop-and-zone-search/useViaZones';
import { toLocalOperatorPlace } from './toLocalOperatorPlace';

interface Stops {
  from: LocalOperatorPlace | undefined;
  to: LocalOperatorPlace | undefined;
}

const getKey = ({ from, to }: Stops) => `${from?.zoneNsrCode} ${to?.zoneNsrCode}`;

/** Where the journey begins and ends, and the zone between that can be added. */
export function useZoneStops(operatorId?: string) {
  const [stops, setStops] = useStopsOfOperator<Stops>(operatorId);
  const { resetViaZones, ...viaZones } = useViaZones();
  return {
    stops,
    /** Whether a chosen stop isn't in any zone, so that there is no ticket. */
    hasStopWithoutZone: stops !== undefined && !(stops.from && stops.to),
    /** Returns true if the stops are the same as before, in which case the traveller wants a new search. */
    selectStops(from: SelectablePlace, to: SelectablePlace): boolean {
      const next = { from: toLocalOperatorPlace(from), to: toLocalOperatorPlace(to) };
      if (!stops || getKey(next) !== getKey(stops)) resetViaZones();
      setStops(next);
      return JSON.stringify(next) === JSON.stringify(stops);
    },
    forgetStops: () => setStops(),
    viaZones: { ...viaZones, availableViaZone: stops && viaZones.availableViaZone },
  };
}
