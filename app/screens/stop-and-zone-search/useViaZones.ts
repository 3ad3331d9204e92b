import { useState } from 'react';
import type { AvailableViaZone } from '../../travel/period-products/AvailableViaZone';

/** The zone that can be added along the way, and whether the traveller has added it. For `ViaZoneBox`. */
export function useViaZones() {
  const [availableViaZone, setAvailableViaZone] = useState<AvailableViaZone>();
  const [selectedViaZoneIds, setSelectedViaZoneIds] = useState<string[]>([]);
  return {
    availableViaZone,
    selectedViaZoneIds,
    setSelectedViaZoneIds,
    /** Once the zone is added, answers no longer offer it, so keep the last one. */
    setAvailableViaZones([first]: AvailableViaZone[] = []): void {
      if (first) setAvailableViaZone(first);
    },
    /** Call this when the stops change. */
    resetViaZones(): void {
      setAvailableViaZone(undefined);
      setSelectedViaZoneIds([]);
    },
  };
}
