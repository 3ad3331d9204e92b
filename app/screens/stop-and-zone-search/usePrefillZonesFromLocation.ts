import { useEffect, useEffectEvent, useRef } from 'react';
import { useIsScreenCovered } from '../../core/navigation/openLayers';
import { hasNoValue, hasValue, type LocalLoadable } from '../../core/remoteData/LocalLoadable';
import type { NearbyLoadable } from '../places/nearby/useNearbyPlaces';
import { toMyPosition } from './stopPlaces';
import { findZoneIn, mapFromZoneToAutosuggestPlace, type TariffZone } from './tariffZones';
import type { StopFields } from './useStopFields';

interface PrefillOptions {
  nearbyPlacesLoadable: NearbyLoadable;
  tariffZonesLoadable: LocalLoadable<TariffZone[]>;
  fields: StopFields;
  isExtraZones: boolean;
  isLocalOperator: boolean;
  /** The ticket for these stops is being bought. */
  isFixed: boolean;
  /** Called when the traveller is no longer near the stops. */
  onElsewhere: () => void;
}

/**
 * Fills in the nearest stop and its zone, or focuses the field that the traveller has to fill in. Never overwrites
 * typed text or takes the focus from another field.
 */
export function usePrefillZonesFromLocation({
  nearbyPlacesLoadable: nearby,
  tariffZonesLoadable: zones,
  fields,
  isExtraZones,
  isLocalOperator,
  isFixed,
  onElsewhere,
}: PrefillOptions): void {
  const isCovered = useIsScreenCovered();
  const answered = useRef<unknown[]>([]);
  const ask = (field: 'from' | 'to') => {
    if (!fields.currentField && !fields.isEdited(field)) fields.focus(field);
  };
  const prefill = () => {
    // A new position waits until the fields may change and are visible.
    if (isFixed || isCovered || (answered.current[0] === nearby && answered.current[1] === zones)) return;
    answered.current = [nearby, zones];
    if (nearby.state === 'hasNoValue' && nearby.isNothingNear && fields.takeBack()) return onElsewhere();
    if (!isLocalOperator && (hasNoValue(nearby) || hasNoValue(zones))) {
      // Without a position, keep what the fields contain.
      if (fields.selections.from.value === '') ask('from');
      return;
    }
    const [nearest] = hasValue(nearby) ? nearby.content : [];
    if (!nearest || !hasValue(zones)) return;
    const from = toMyPosition(nearest);
    const zone = isExtraZones ? undefined : findZoneIn(nearest.shortDescription, zones.content);
    if (!fields.fillIn({ from, to: zone && mapFromZoneToAutosuggestPlace(zone) })) ask('to');
  };
  const prefillNow = useEffectEvent(prefill);
  // Once for each new answer.
  useEffect(() => prefillNow(), [nearby, zones, isFixed, isCovered]);
}
