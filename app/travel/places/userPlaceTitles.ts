import { PlaceCategoryId, sortCategories } from './placeCategories';
import type { AutosuggestPlace, UserPlace } from './selectablePlace';
import { userPlaceTexts } from './userPlaceTexts';

export const UserPlaceType = {
  WORK: 'WORK',
  HOME: 'HOME',
  PUBLIC_TRANSPORT: 'PUBLIC_TRANSPORT',
  RAILWAY_STATION: 'RAILWAY_STATION',
  CUSTOM: 'CUSTOM',
} as const;

export type UserPlaceType = (typeof UserPlaceType)[keyof typeof UserPlaceType];

/** Home and work always have these names; other places have the title that the traveller chose. */
const FIXED_TITLES = {
  HOME: 'home',
  WORK: 'work',
  PUBLIC_TRANSPORT: undefined,
  RAILWAY_STATION: undefined,
  CUSTOM: undefined,
} as const satisfies Record<UserPlaceType, unknown>;

export const getMyPlaceTitle = ({ userPlaceType, title }: Pick<UserPlace, 'userPlaceType' | 'title'>): string =>
  getTitleFromType(userPlaceType) ?? title;

export function getTitleFromType(userPlaceType: UserPlaceType): string | undefined {
  const key = FIXED_TITLES[userPlaceType];
  return key && userPlaceTexts(key);
}

export const isHomeOrWork = ({ userPlaceType }: Pick<UserPlace, 'userPlaceType'>): boolean =>
  userPlaceType === UserPlaceType.HOME || userPlaceType === UserPlaceType.WORK;

/** Sorts home and work first, the rest by title. */
export function comparePlaces(a: UserPlace, b: UserPlace): number {
  if (isHomeOrWork(a) !== isHomeOrWork(b)) return isHomeOrWork(a) ? -1 : 1;
  if (a.title === b.title) return 0;
  return a.title > b.title ? 1 : -1;
}

const STOP_CATEGORIES: readonly (string | undefined)[] = [
  PlaceCategoryId.PUBLIC_TRANSPORT,
  PlaceCategoryId.BUS_STATION,
  PlaceCategoryId.METRO_STATION,
  PlaceCategoryId.BUS_STOP,
  PlaceCategoryId.TRAM,
];

/** The type under which a place from the search is saved. */
export function getUserPlaceTypeFromAutosuggestPlace(
  place: Pick<AutosuggestPlace, 'categories' | 'externalReferences'>,
): UserPlaceType {
  const [topCategory] = place.categories.map(({ id }) => id).sort(sortCategories);
  if (!place.externalReferences.some(({ origin }) => origin === 'NSR')) return UserPlaceType.CUSTOM;
  if (topCategory === PlaceCategoryId.RAILWAY_STATION) return UserPlaceType.RAILWAY_STATION;
  return STOP_CATEGORIES.includes(topCategory) ? UserPlaceType.PUBLIC_TRANSPORT : UserPlaceType.CUSTOM;
}
