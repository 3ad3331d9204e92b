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
  /** What the fields hold is being bought. */
  isFixed: boolean;
  /** The traveller has come to where these stops aren't. */
  onElsewhere: () => void;
}

/**
 * Begins with a ticket from the nearest stop for its own zone, or with the field that the traveller has to fill. What was
 * typed stays, however late the position comes, and nobody loses the field that they are in.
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
    // An answer waits until the fields are free, and seen.
    if (isFixed || isCovered || (answered.current[0] === nearby && answered.current[1] === zones)) return;
    answered.current = [nearby, zones];
    if (nearby.state === 'hasNoValue' && nearby.isNothingNear && fields.takeBack()) return onElsewhere();
    if (!isLocalOperator && (hasNoValue(nearby) || hasNoValue(zones))) {
      // Coming back to the app without a position leaves what there was.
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
