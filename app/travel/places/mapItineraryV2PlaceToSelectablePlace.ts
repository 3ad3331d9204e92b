import type { Location } from '../legs/Location';
import { PlaceType, type StationPlace } from './selectablePlace';

interface ItineraryPlace {
  displayName: string;
  location: Location;
}

/** Turns an end of a journey into a place for a new search. */
export const mapItineraryV2PlaceToSelectablePlace = ({ displayName, location }: ItineraryPlace): StationPlace => ({
  type: PlaceType.StationPlace,
  name: displayName,
  latitude: location.latitude,
  longitude: location.longitude,
});
