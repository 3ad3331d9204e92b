import type { Location } from '../legs/Location';
import { PlaceType, type StationPlace } from './selectablePlace';

interface ItineraryPlace {
  displayName: string;
  location: Location;
}

/** An end of a journey, to search from or to. */
export const mapItineraryV2PlaceToSelectablePlace = ({ displayName, location }: ItineraryPlace): StationPlace => ({
  type: PlaceType.StationPlace,
  name: displayName,
  latitude: location.latitude,
  longitude: location.longitude,
});
