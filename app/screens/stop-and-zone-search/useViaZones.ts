import { useState } from 'react';
import type { AvailableViaZone } from '../../travel/period-products/AvailableViaZone';

/** A zone on the way that an answer has offered, and whether the traveller takes it along: all that `ViaZoneBox` needs. */
export function useViaZones() {
  const [availableViaZone, setAvailableViaZone] = useState<AvailableViaZone>();
  const [selectedViaZoneIds, setSelectedViaZoneIds] = useState<string[]>([]);
  return {
    availableViaZone,
    selectedViaZoneIds,
    setSelectedViaZoneIds,
    /** Once it is taken along, answers offer none: the earlier one stays. */
    setAvailableViaZones([first]: AvailableViaZone[] = []): void {
      if (first) setAvailableViaZone(first);
    },
    /** For another way. */
    resetViaZones(): void {
      setAvailableViaZone(undefined);
      setSelectedViaZoneIds([]);
    },
  };
}
