import { type DecodedValue, JsonDecoder } from '../../core/decoding/JsonDecoder';
import { lenientArray } from '../../core/decoding/recovery';
import { baseFetch } from '../../core/http/baseFetch';
import { urlPath } from '../../core/http/urlPath';
import { endpoints } from '../../core/http/userServiceEndpoints';
import { getUserId } from '../../core/session/userId';
import { externalReferenceDecoder } from './autosuggestDecoders';
import { type ExternalReference, PlaceType, type Position, type UserPlace } from './selectablePlace';
import { UserPlaceType } from './userPlaceTitles';

export const UserPlaceTypeDecoder = JsonDecoder.failover<UserPlaceType>(
  UserPlaceType.CUSTOM,
  JsonDecoder.enumeration(UserPlaceType, 'UserPlaceTypeDecoder'),
);

const AddressDecoder = JsonDecoder.object(
  {
    streetName: JsonDecoder.optional(JsonDecoder.string),
    houseNumber: JsonDecoder.optional(JsonDecoder.string),
    postalCode: JsonDecoder.optional(JsonDecoder.string),
    city: JsonDecoder.optional(JsonDecoder.string),
    countryCode: JsonDecoder.string,
  },
  'AddressDecoder',
);

const isDecimalNumber = (text: string) => text.trim() !== '' && Number.isFinite(Number(text));

const DegreesDecoder = JsonDecoder.string
  .chain<string>((text) =>
    isDecimalNumber(text) ? JsonDecoder.succeed : JsonDecoder.fail('expected a number as text'),
  )
  .map(Number);

/** The backend returns coordinates as text, although it takes numbers. */
const LocationDecoder = JsonDecoder.object({ latitude: DegreesDecoder, longitude: DegreesDecoder }, 'LocationDecoder');

export const ApiUserPlaceDecoder = JsonDecoder.object(
  {
    id: JsonDecoder.string,
    type: UserPlaceTypeDecoder,
    userAssociatedTitle: JsonDecoder.string,
    subTitle: JsonDecoder.optional(JsonDecoder.string),
    name: JsonDecoder.string,
    address: AddressDecoder,
    location: LocationDecoder,
    externalReferences: JsonDecoder.array(externalReferenceDecoder, 'ExternalReferencesDecoder'),
  },
  'ApiUserPlaceDecoder',
);

type ApiUserPlace = DecodedValue<typeof ApiUserPlaceDecoder>;

export const UserPlaceResponseDecoder = JsonDecoder.object(
  { places: lenientArray(ApiUserPlaceDecoder, 'ApiUserPlacesDecoder') },
  'UserPlaceResponseDecoder',
);

export const mapApiUserPlaceToUserPlace = (place: ApiUserPlace): UserPlace => ({
  id: place.id,
  title: place.userAssociatedTitle,
  type: PlaceType.UserPlace,
  userPlaceType: place.type,
  address: place.address,
  position: place.location,
  name: place.name,
  externalReferences: place.externalReferences,
});

export async function fetchMyPlaces(userId: string | null): Promise<UserPlace[]> {
  if (!userId) throw new Error(NOT_LOGGED_IN);
  const answer = await baseFetch(endpoints.myPlaces(userId), { method: 'GET' });
  return (await UserPlaceResponseDecoder.decodeToPromise(answer)).places.map(mapApiUserPlaceToUserPlace);
}

export interface PlaceToSave {
  name: string;
  position: Position;
  externalReferences: ExternalReference[];
}

/** In degrees. The backend may round positions. */
const NEARLY_SAME = 0.001;

/** Whether `saved` is the result of saving this place with this title. */
export const isSavedAs = (saved: UserPlace, { name, position }: PlaceToSave, userAssociatedTitle: string): boolean =>
  saved.title === userAssociatedTitle &&
  saved.name === name &&
  Math.abs(saved.position.latitude - position.latitude) < NEARLY_SAME &&
  Math.abs(saved.position.longitude - position.longitude) < NEARLY_SAME;

export async function addMyPlace(
  place: PlaceToSave,
  userAssociatedTitle: string,
  type: UserPlaceType,
): Promise<unknown> {
  const body = JSON.stringify({ type, ...toBody(place, userAssociatedTitle) });
  return baseFetch(endpoints.myPlacesV2(getOwnUserId()), { method: 'POST', body });
}

/** A saved place keeps its kind, also when it moves to another address. */
export async function updateMyPlace(
  placeId: string,
  place: PlaceToSave,
  userAssociatedTitle: string,
): Promise<unknown> {
  const body = JSON.stringify(toBody(place, userAssociatedTitle));
  return baseFetch(urlPath`${endpoints.myPlacesV2(getOwnUserId())}/${placeId}`, { method: 'PATCH', body });
}

/** Throws at once, before any promise, when nobody is signed in. */
export function deleteMyPlace(placeId: string): Promise<unknown> {
  return baseFetch(urlPath`${endpoints.myPlaces(getOwnUserId())}/${placeId}`, { method: 'DELETE' });
}

const NOT_LOGGED_IN = 'User is not logged in';

function getOwnUserId(): string {
  const userId = getUserId();
  if (!userId) throw new Error(NOT_LOGGED_IN);
  return userId;
}

const toBody = ({ name, position, externalReferences }: PlaceToSave, userAssociatedTitle: string) => ({
  userAssociatedTitle,
  placeName: name,
  location: { latitude: position.latitude, longitude: position.longitude },
  externalReferences,
});
