import type { LegMode } from '../legs/LegMode';
import type { Location } from '../legs/Location';
import type { PlaceCategoryId } from './placeCategories';
import { getCurrentLocationOnceWithTimeout } from './position/getCurrentLocationOnceWithTimeout';
import { travelSearchTexts } from './travelSearchTexts';
import { getMyPlaceTitle, type UserPlaceType } from './userPlaceTitles';

export type Position = Location;

/** A place's identity in an outside register, such as "NSR". */
export interface ExternalReference {
  id: string;
  origin: string;
}

export interface PlaceCategory {
  id: PlaceCategoryId;
}

export const PlaceType = {
  AutosuggestPlace: 'autosuggest-place',
  RecentPlace: 'recent-place',
  NearbyPlace: 'nearby-place',
  UserPlace: 'user-place',
  CurrentPosition: 'current-position',
  CurrentPositionCoordinates: 'current-position-coordinates',
  PoiPlace: 'poi-place',
  StopPlace: 'stop-place',
  StationPlace: 'station-place',
} as const;

export type PlaceType = (typeof PlaceType)[keyof typeof PlaceType];

/** The fields of a place that come from the backend. */
export interface PlaceDetails {
  id: string;
  name: string;
  /** The line under the name. */
  shortDescription: string;
  position: Position;
  categories: PlaceCategory[];
  externalReferences: ExternalReference[];
}

export interface AutosuggestPlace extends PlaceDetails {
  type: typeof PlaceType.AutosuggestPlace;
}

export interface RecentPlace extends PlaceDetails {
  type: typeof PlaceType.RecentPlace;
}

export interface NearbyPlace extends PlaceDetails {
  type: typeof PlaceType.NearbyPlace;
}

/** One of the traveller's saved places. */
export interface UserPlace {
  type: typeof PlaceType.UserPlace;
  id: string;
  /** The name that the traveller gave the place. */
  title: string;
  userPlaceType: UserPlaceType;
  name: string;
  address: {
    streetName?: string;
    houseNumber?: string;
    postalCode?: string;
    city?: string;
    countryCode: string;
  };
  position: Position;
  externalReferences: ExternalReference[];
}

/** The device's position at the moment when the place is used. */
export interface CurrentPosition {
  type: typeof PlaceType.CurrentPosition;
}

/** Where the device was when a `CurrentPosition` was used. */
export interface CurrentPositionCoordinates {
  type: typeof PlaceType.CurrentPositionCoordinates;
  position: Position;
}

export interface PoiPlace {
  type: typeof PlaceType.PoiPlace;
  name: string;
  position: Position;
  externalReferences: ExternalReference[];
}

export interface StopPlace {
  type: typeof PlaceType.StopPlace;
  name: string;
  position: Position;
  externalReferences: ExternalReference[];
  modes: LegMode[];
}

export interface StationPlace {
  type: typeof PlaceType.StationPlace;
  name: string;
  latitude: number;
  longitude: number;
}

/** Any place that a place field accepts. */
export type SelectablePlace =
  | AutosuggestPlace
  | RecentPlace
  | NearbyPlace
  | UserPlace
  | CurrentPosition
  | CurrentPositionCoordinates
  | PoiPlace
  | StopPlace
  | StationPlace;

const hasType =
  <Type extends PlaceType>(type: Type) =>
  (place: SelectablePlace): place is Extract<SelectablePlace, { type: Type }> =>
    place.type === type;

export const isAutosuggestPlace = hasType(PlaceType.AutosuggestPlace);
export const isRecentPlace = hasType(PlaceType.RecentPlace);
export const isNearbyPlace = hasType(PlaceType.NearbyPlace);
export const isUserPlace = hasType(PlaceType.UserPlace);
export const isCurrentPosition = hasType(PlaceType.CurrentPosition);
export const isCurrentPositionCoordinates = hasType(PlaceType.CurrentPositionCoordinates);
export const isPoiPlace = hasType(PlaceType.PoiPlace);
export const isStopPlace = hasType(PlaceType.StopPlace);
export const isStationPlace = hasType(PlaceType.StationPlace);

const POSITION_TIME_LIMIT = 3000;

/** The stored position; undefined for a `CurrentPosition` and for a stop that is only known by its reference. */
export function getPositionOfPlace(place: SelectablePlace): Position | undefined {
  const position = getStatedPosition(place);
  return position?.latitude === 0 && position.longitude === 0 ? undefined : position;
}

/** The position 0, 0 means unknown. */
function getStatedPosition(place: SelectablePlace): Position | undefined {
  if (isStationPlace(place)) return { latitude: place.latitude, longitude: place.longitude };
  return 'position' in place ? place.position : undefined;
}

/** Locates the device for a `CurrentPosition`; rejects if that takes too long. */
export async function getPositionOfSelectablePlace(place: SelectablePlace): Promise<Position | undefined> {
  if (!isCurrentPosition(place)) return getPositionOfPlace(place);
  const { coords } = await getCurrentLocationOnceWithTimeout(POSITION_TIME_LIMIT);
  return { latitude: coords.latitude, longitude: coords.longitude };
}

/** The text that stands for the place in a field or a list. */
export function getDisplayTextOfSelectablePlace(place: SelectablePlace): string {
  if (isCurrentPosition(place) || isCurrentPositionCoordinates(place)) return travelSearchTexts('my_position');
  return isUserPlace(place) ? getMyPlaceTitle(place) : place.name;
}

export const getCategoriesOfSelectablePlace = (place: SelectablePlace): PlaceCategory[] =>
  'categories' in place ? place.categories : [];

export const getExternalReferenceOfSelectablePlace = (place: SelectablePlace): ExternalReference[] =>
  'externalReferences' in place ? place.externalReferences : [];

/** Places of different kinds are never equal, even when they stand for the same stop. */
export function selectablePlacesAreEqual(a: SelectablePlace, b: SelectablePlace): boolean {
  if (a.type !== b.type) return false;
  switch (a.type) {
    case PlaceType.AutosuggestPlace:
      return haveSameStopIdentity(a, b as AutosuggestPlace);
    case PlaceType.RecentPlace:
    case PlaceType.NearbyPlace:
    case PlaceType.UserPlace:
      return a.id === (b as typeof a).id;
    case PlaceType.PoiPlace:
    case PlaceType.StopPlace:
    case PlaceType.StationPlace:
      return a.name === (b as typeof a).name;
    case PlaceType.CurrentPosition:
      return true;
    case PlaceType.CurrentPositionCoordinates:
      return isSamePoint(a.position, (b as typeof a).position);
    default:
      return false;
  }
}

export const isSamePoint = (a: Position, b: Position) => a.latitude === b.latitude && a.longitude === b.longitude;

const isNsrStop = ({ id }: ExternalReference) => id.includes('NSR:StopPlace:');
const isSilverRail = ({ origin }: ExternalReference) => origin.includes('SILVER_RAIL');

const haveSameStopIdentity = (a: AutosuggestPlace, b: AutosuggestPlace) =>
  [isNsrStop, isSilverRail].some((isOfRegister) => {
    const id = a.externalReferences.find(isOfRegister)?.id;
    return Boolean(id) && id === b.externalReferences.find(isOfRegister)?.id;
  });

/** The place record of a journey search. Turn a `CurrentPosition` into coordinates first. */
export async function mapSelectablePlaceToSearchQuery(place: SelectablePlace, searchTerm?: string) {
  const position = getStatedPosition(place);
  if (!position) throw new Error('A place without a position can not be searched');
  return {
    latitude: position.latitude,
    longitude: position.longitude,
    userQuery: { searchTerm: searchTerm ?? getDisplayTextOfSelectablePlace(place) },
    externalReferences: getExternalReferenceOfSelectablePlace(place),
  };
}
