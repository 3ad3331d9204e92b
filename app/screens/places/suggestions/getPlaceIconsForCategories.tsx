import type { ReactElement } from 'react';
import { notNull, removeDuplicates } from '../../../core/decoding/objects';
import { BusOutline24Icon, DestinationOutline24Icon, TaxiOutline24Icon } from '../../../design-system/icons';
import { LegMode } from '../../../travel/legs/LegMode';
import { TransportModeIcon } from '../../../travel/legs/TransportModeIcon';
import { PlaceCategoryId } from '../../../travel/places/placeCategories';

/** Icons by category or mode. Others have no icon. */
const ICON_KINDS: Record<string, string | undefined> = {
  [PlaceCategoryId.RAILWAY_STATION]: LegMode.TRAIN,
  [LegMode.TRAIN]: LegMode.TRAIN,
  RAIL: LegMode.TRAIN,
  [PlaceCategoryId.BUS_STATION]: LegMode.BUS,
  [PlaceCategoryId.BUS_STOP]: LegMode.BUS,
  [LegMode.BUS]: LegMode.BUS,
  [PlaceCategoryId.METRO_STATION]: LegMode.METRO,
  [PlaceCategoryId.HARBOUR_PORT]: LegMode.WATER,
  [PlaceCategoryId.FERRY_STOP]: LegMode.WATER,
  [LegMode.WATER]: LegMode.WATER,
  [PlaceCategoryId.TRAM]: LegMode.TRAM,
  [LegMode.TRAM]: LegMode.TRAM,
  [PlaceCategoryId.AIRPORT]: LegMode.AIRPLANE,
  [PlaceCategoryId.TAXI_STAND]: 'taxi',
  address: 'address',
};

/** One icon for each mode of transport at a place, or a pin if it has none. */
export function getPlaceIconsForCategories(ids: readonly string[]): ReactElement[] {
  if (ids.length > 0 && ids.every((id) => id === PlaceCategoryId.PUBLIC_TRANSPORT)) {
    return [<BusOutline24Icon key="bus" />];
  }
  const kinds = removeDuplicates(ids.map((id) => ICON_KINDS[id]).filter(notNull));
  return kinds.length > 0 ? kinds.map(drawIcon) : [<DestinationOutline24Icon key="place" />];
}

function drawIcon(kind: string): ReactElement {
  if (kind === 'taxi') return <TaxiOutline24Icon key={kind} />;
  if (kind === 'address') return <DestinationOutline24Icon key={kind} />;
  return <TransportModeIcon key={kind} mode={kind} variant="outline" />;
}
