import type { ReactElement } from 'react';
import { TransportModeIcon } from '../../../components/TransportModeIcon';
import { DestinationOutline24Icon, TaxiOutline24Icon } from '../../../design-system/icons';
import { PlaceCategoryId } from '../selectable-place/placeCategories';

const modes: Record<string, string> = {
  [PlaceCategoryId.RAILWAY_STATION]: 'TRAIN',
  TRAIN: 'TRAIN',
  RAIL: 'TRAIN',
  [PlaceCategoryId.BUS_STATION]: 'BUS',
  [PlaceCategoryId.BUS_STOP]: 'BUS',
  BUS: 'BUS',
  [PlaceCategoryId.METRO_STATION]: 'METRO',
  WATER: 'WATER',
  [PlaceCategoryId.HARBOUR_PORT]: 'WATER',
  [PlaceCategoryId.FERRY_STOP]: 'WATER',
  TRAM: 'TRAM',
  [PlaceCategoryId.TRAM]: 'TRAM',
  [PlaceCategoryId.AIRPORT]: 'AIRPLANE',
  [PlaceCategoryId.TAXI_STAND]: 'TAXI',
  address: 'ADDRESS',
};

function drawIcon(mode: string): ReactElement {
  if (mode === 'ADDRESS') return <DestinationOutline24Icon key={mode} />;
  if (mode === 'TAXI') return <TaxiOutline24Icon key={mode} />;
  return <TransportModeIcon key={mode} mode={mode} variant="outline" />;
}

/** What leaves from a place, each once; a pin for a place that nothing leaves from. */
export function getPlaceIconsForCategories(ids: readonly string[]): ReactElement[] {
  const isPublicTransportOnly = ids.length > 0 && ids.every((id) => id === PlaceCategoryId.PUBLIC_TRANSPORT);
  const found = isPublicTransportOnly ? ['BUS'] : ids.flatMap((id) => modes[id] ?? []);
  return [...new Set(found.length > 0 ? found : ['ADDRESS'])].map(drawIcon);
}
