import { useEffect, useState } from 'react';
import { OperatorFilter } from '../../../travel/operators/operatorFilter';
import { checkLocationPermission } from '../../../travel/places/position/locationPermission';
import { useLocation } from '../../../travel/places/position/useLocation';
import { fetchNearbyPlaces } from '../../places/nearby/fetchNearbyPlaces';
import { useIsAppActive } from './useIsAppActive';
import type { NearbyStations } from './useStepfareTripBasedOnPosition';

/** Follows the traveller and gives the train stations nearby; "loading" as long as the position isn't known. */
export function useNearbyStations(): NearbyStations {
  const [stations, setStations] = useState<NearbyStations>({ state: 'loading' });
  const isAppActive = useIsAppActive();
  useEffect(() => {
    if (isAppActive) checkLocationPermission(); // may have been changed in the phone's settings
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
