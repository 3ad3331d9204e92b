import { type DecodedValue, JsonDecoder } from '../../../core/decoding/JsonDecoder';
import { lenientArray } from '../../../core/decoding/recovery';
import { baseFetch } from '../../../core/http/baseFetch';
import { urlPath } from '../../../core/http/urlPath';
import { getUserId } from '../../../core/session/userId';
import { endpoints } from '../../user-account/api/userServiceEndpoints';
import { externalReferenceDecoder } from '../autosuggest/autosuggestDecoders';
import { type ExternalReference, PlaceType, type Position, type UserPlace } from '../selectable-place/selectablePlace';
import { UserPlaceType } from '../selectable-place/userPlaceTitles';

const { array, enumeration, failover, object, optional, string } = JsonDecoder;

const AddressDecoder = object(
  {
    streetName: optional(string),
    houseNumber: optional(string),
    postalCode: optional(string),
    city: optional(string),
    countryCode: string,
  },
  'AddressDecoder',
);

const ApiUserPlaceDecoder = object(
  {
    id: string,
    type: failover<UserPlaceType>(UserPlaceType.CUSTOM, enumeration(UserPlaceType, 'UserPlaceTypeDecoder')),
    userAssociatedTitle: string,
    subTitle: optional(string),
    name: string,
    address: AddressDecoder,
    /** The service answers with texts, but wants numbers. */
    location: object({ latitude: string, longitude: string }, 'LocationDecoder'),
    externalReferences: array(externalReferenceDecoder, 'ExternalReferencesDecoder'),
  },
  'ApiUserPlaceDecoder',
);

const UserPlaceResponseDecoder = object(
  { places: lenientArray(ApiUserPlaceDecoder, 'UserPlacesDecoder') },
  'UserPlaceResponseDecoder',
);

const mapApiUserPlaceToUserPlace = ({
  id,
  userAssociatedTitle,
  type,
  address,
  location,
  name,
  externalReferences,
}: DecodedValue<typeof ApiUserPlaceDecoder>): UserPlace => ({
  id,
  title: userAssociatedTitle,
  type: PlaceType.UserPlace,
  userPlaceType: type,
  address,
  position: { latitude: Number(location.latitude), longitude: Number(location.longitude) },
  name,
  externalReferences,
});

const notSignedIn = () => new Error('User is not logged in');

function getSignedInUserId(): string {
  const userId = getUserId();
  if (!userId) throw notSignedIn();
  return userId;
}

export async function fetchMyPlaces(userId: string | null): Promise<UserPlace[]> {
  if (!userId) throw notSignedIn();
  const json = await baseFetch(endpoints.myPlaces(userId), { method: 'GET' });
  return (await UserPlaceResponseDecoder.decodeToPromise(json)).places.map(mapApiUserPlaceToUserPlace);
}

interface PlaceToSave {
  name: string;
  position: Position;
  externalReferences: ExternalReference[];
}

const describe = ({ name, position, externalReferences }: PlaceToSave, userAssociatedTitle: string) => ({
  userAssociatedTitle,
  placeName: name,
  location: { latitude: position.latitude, longitude: position.longitude },
  externalReferences,
});

export async function addMyPlace(place: PlaceToSave, title: string, type: UserPlaceType): Promise<unknown> {
  const body = JSON.stringify({ type, ...describe(place, title) });
  return baseFetch(endpoints.myPlacesV2(getSignedInUserId()), { method: 'POST', body });
}

/** A saved place keeps its kind, even when it moves. */
export async function updateMyPlace(placeId: string, place: PlaceToSave, title: string): Promise<unknown> {
  const url = urlPath`${endpoints.myPlacesV2(getSignedInUserId())}/${placeId}`;
  return baseFetch(url, { method: 'PATCH', body: JSON.stringify(describe(place, title)) });
}

export async function deleteMyPlace(placeId: string): Promise<unknown> {
  return baseFetch(urlPath`${endpoints.myPlaces(getSignedInUserId())}/${placeId}`, { method: 'DELETE' });
}
