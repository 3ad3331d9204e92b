/*
 * Reads and changes the travellers that a user has saved at the user service, and converts between
 * them and the app's passengers. Answers are decoded and then mapped to passengers; for the other
 * direction, callers first build the body with `getCreateTravellerRequestFromPassenger`. Reading
 * takes the user id as an argument, while adding, updating and deleting use the signed-in user and
 * reject before any request if there is none.
 */
import moment from 'moment-timezone';
import { JsonDecoder } from '../../core/decoding/JsonDecoder';
import { isNull } from '../../core/decoding/objects';
import { lenientArray } from '../../core/decoding/recovery';
import { baseFetch } from '../../core/http/baseFetch';
import { urlPath } from '../../core/http/urlPath';
import { endpoints } from '../../core/http/userServiceEndpoints';
import { LogSource } from '../../core/logging/LogSource';
import { getUserId } from '../../core/session/userId';
import type { Passenger } from './Passenger';
import { type PassengerCategory, PassengerCategoryDecoder, UnSaveablePassengerCategoryType } from './PassengerCategory';

/** A saved traveller as the user service returns it. */
interface ApiTraveller {
  id: number;
  name: string;
  age?: number | undefined;
  /** Missing for a senior who was saved without one. */
  birthDate?: string | undefined;
  categories: PassengerCategory[];
  isUser: boolean;
}

/**
 * The body for both adding and updating. It has no id, because an update names the traveller in
 * the URL.
 */
export interface CreateTravellerRequest {
  name: string;
  age?: number | undefined;
  birthDate?: string | undefined;
  categories: PassengerCategory[];
  isUser: boolean;
}

/**
 * Only the categories are decoded leniently. Another field that is missing though required, or has
 * the wrong type, makes the whole traveller unreadable.
 */
export const ApiTravellerDecoder = JsonDecoder.object<ApiTraveller>(
  {
    id: JsonDecoder.number,
    name: JsonDecoder.string,
    age: JsonDecoder.optional(JsonDecoder.number),
    birthDate: JsonDecoder.optional(JsonDecoder.string),
    /** Categories that the app doesn't know are left out. */
    categories: lenientArray(PassengerCategoryDecoder, 'categories', LogSource.TRAVEL_PLANNER),
    isUser: JsonDecoder.boolean,
  },
  'ApiTravellerDecoder',
);

/**
 * Unreadable travellers are left out of the list, but an answer in which `travellers` isn't a list
 * fails as a whole.
 */
export const TravellersResponseDecoder = JsonDecoder.object(
  { travellers: lenientArray(ApiTravellerDecoder, 'travellers', LogSource.TRAVEL_PLANNER) },
  'TravellersResponseDecoder',
);

/** Rejects on failure, which isn't the same as an empty list. */
export async function fetchTravellers(userId: string | number, patience?: number): Promise<Passenger[]> {
  const json = await baseFetch(endpoints.travellers(String(userId)), { method: 'GET', patience });
  const { travellers } = await TravellersResponseDecoder.decodeToPromise(json);
  return travellers.map(mapApiTravellerToPassenger);
}

/**
 * The result is built from the answer, not from the request, so it carries the id that the service
 * returned.
 */
export async function addTraveller(request: CreateTravellerRequest): Promise<Passenger> {
  const url = endpoints.travellers(getSignedInUserId());
  return decodeTraveller(await baseFetch(url, { method: 'POST', body: JSON.stringify(request) }));
}

/**
 * `travellerId` is the service's number. A passenger holds the same id as a string, '42' for 42,
 * so callers have to convert it.
 */
export async function updateTraveller(travellerId: number, request: CreateTravellerRequest): Promise<Passenger> {
  const url = getTravellerUrl(travellerId);
  return decodeTraveller(await baseFetch(url, { method: 'PUT', body: JSON.stringify(request) }));
}

/**
 * The answer is handed on undecoded, hence `unknown`.
 */
export async function deleteTraveller(travellerId: number): Promise<unknown> {
  return baseFetch(getTravellerUrl(travellerId), { method: 'DELETE' });
}

/**
 * The callers are async or call this within an async function, so the error reaches their users as
 * a rejection. An empty id counts as signed out too.
 */
function getSignedInUserId(): string {
  const userId = getUserId();
  if (!userId) throw new Error('User is not logged in');
  return userId;
}

const getTravellerUrl = (travellerId: number) => urlPath`${endpoints.travellers(getSignedInUserId())}/${travellerId}`;

async function decodeTraveller(json: unknown): Promise<Passenger> {
  // `nullable` lets a null answer through the decoder, so that it gets the specific error below.
  const traveller = await JsonDecoder.nullable(ApiTravellerDecoder).decodeToPromise(json);
  if (!traveller) throw new Error('Failed to decode saved passenger');
  return mapApiTravellerToPassenger(traveller);
}

/**
 * A missing age or birth date leaves out the key instead of setting it to undefined, and an empty
 * birth date is treated like a missing one. Note the different spelling: `birthDate` at the
 * service, `birthdate` in the app.
 */
const mapApiTravellerToPassenger = ({ id, name, age, birthDate, categories, isUser }: ApiTraveller): Passenger => ({
  id: String(id),
  displayName: name,
  ...(isNull(age) ? {} : { age }),
  ...(birthDate ? { birthdate: birthDate } : {}),
  categories,
  isUser,
  isSavedTraveller: true,
});

/**
 * The birth date is reduced to the day in moment's default time zone, so a timestamp close to
 * midnight can fall on another day than in UTC. Categories that can't be saved map to undefined,
 * which `?? []` turns into nothing for `flatMap`. The passenger's own id isn't sent.
 */
export const getCreateTravellerRequestFromPassenger = (passenger: Passenger): CreateTravellerRequest => ({
  name: passenger.displayName ?? '',
  age: passenger.age,
  birthDate: passenger.birthdate ? moment(passenger.birthdate).format('YYYY-MM-DD') : undefined,
  categories: passenger.categories.flatMap((category) => mapCategoryToUserApiCategory(category) ?? []),
  isUser: passenger.isUser ?? false,
});

/** Equal for travellers with the same name, birth date and categories. */
export function getTravellerContent(passenger: Passenger): string {
  // Comparing the request form evens out differences that saving would remove: with Oslo as the
  // default zone, '1990-05-16T23:30:00.000Z' and '1990-05-17' give the same text, and unsaveable
  // categories don't count.
  const { name, birthDate, categories } = getCreateTravellerRequestFromPassenger(passenger);
  // A category without `hasDiscountCard` and one where it is false give the same pair, so they
  // compare as equal.
  const kinds = categories.map((category) => [
    category.type,
    'hasDiscountCard' in category && !!category.hasDiscountCard,
  ]);
  return JSON.stringify([name, birthDate, kinds]);
}

/**
 * Typed as a set of strings so that `has` accepts the type of any category, not just the
 * unsaveable ones.
 */
const unSaveableTypes = new Set<string>(Object.values(UnSaveablePassengerCategoryType));

/**
 * Undefined means that the category must not be sent, so callers have to filter it out.
 */
export const mapCategoryToUserApiCategory = (category: PassengerCategory): PassengerCategory | undefined =>
  unSaveableTypes.has(category.type) ? undefined : category;
