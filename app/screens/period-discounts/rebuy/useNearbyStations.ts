import { useEffect, useState } from 'react';
import { OperatorFilter } from '../../../travel/operators/operatorFilter';
import { checkLocationPermission } from '../../../travel/places/position/locationPermission';
import { useLocation } from '../../../travel/places/position/useLocation';
import { fetchNearbyPlaces } from '../../places/nearby/fetchNearbyPlaces';
import { useIsAppActive } from './useIsAppActive';
import type { NearbyStations } from './useStepfareTripBasedOnPosition';

/** Tracks the traveller's position and returns nearby train stations. "loading" until the position is known. */
export function useNearbyStations(): NearbyStations {
  const [stations, setStations] = useState<NearbyStations>({ state: 'loading' });
  const isAppActive = useIsAppActive();
  useEffect(() => {
    if (isAppActive) checkLocationPermission(); // the permission may have changed in the phone's settings
  }, [isAppActive]);
  const position = useLocation(true);
  useEffect(() => {
    if (position.status !== 'success') return;
    setStations({ state: 'loading' });
    fetchNearbyPlaces(position.location, OperatorFilter.GENERIC_TRAIN_NORWAY).then((content) =>
      setStations(content.length > 0 ? { state: 'hasValue', content } : { state: 'hasNoValue' }),
    );
  }, [position]);
  return stations;
}
