import type { ReactElement } from 'react';
import { useHomeScreenSettingsContext } from '../../../core/home-settings/useHomeScreenSettingsContext';
import type { UserPlace } from '../../../travel/places/selectablePlace';
import { useReloadMyPlaces } from '../../../travel/places/useMyPlaces';
import { UserPlaceType } from '../../../travel/places/userPlaceTitles';
import { HouseSimpleIllustration } from '../../places/illustrations/HouseSimpleIllustration';
import { PedestrianFlatPathIllustration } from '../../places/illustrations/PedestrianFlatPathIllustration';
import { TrainCarBusIllustration } from '../../places/illustrations/TrainCarBusIllustration';
import { TwoCommutersIllustration } from '../../places/illustrations/TwoCommutersIllustration';
import { myPlacesHomeTexts } from './myPlacesHomeTexts';

/** What the home screen needs to know of the section: whether the traveller wants it, and how to reload it. */
export function useMyPlacesHomeScreen() {
  const { isMyPlacesVisible } = useHomeScreenSettingsContext().settingsState;
  return { showMyPlaces: isMyPlacesVisible, reloadMyPlaces: useReloadMyPlaces() };
}

const RANKS: readonly UserPlaceType[] = [UserPlaceType.HOME, UserPlaceType.WORK];

function getRank({ userPlaceType }: UserPlace): number {
  const rank = RANKS.indexOf(userPlaceType);
  return rank < 0 ? RANKS.length : rank;
}

/** Home, work, then the others as they came. */
export const sortPlaces = (a: UserPlace, b: UserPlace): number => getRank(a) - getRank(b);

/** A stop's card leads to its departures; any other to a journey there. */
export const isStopType = (type: UserPlaceType): boolean =>
  type === UserPlaceType.PUBLIC_TRANSPORT || type === UserPlaceType.RAILWAY_STATION;

export function getTitle(userPlaceType: UserPlaceType, title: string): string {
  if (userPlaceType === UserPlaceType.WORK) return myPlacesHomeTexts('work');
  return userPlaceType === UserPlaceType.HOME ? myPlacesHomeTexts('home') : title;
}

export const getDescription = (userPlaceType: UserPlaceType): string =>
  myPlacesHomeTexts(isStopType(userPlaceType) ? 'see_departures' : 'travel_here');

export const getAccessibilityLabel = (userPlaceType: UserPlaceType, title: string): string =>
  `${myPlacesHomeTexts(isStopType(userPlaceType) ? 'place_stop_accessibility' : 'place_address_accessibility')} ${title}`;

export function getIllustration(userPlaceType: UserPlaceType): ReactElement {
  if (userPlaceType === UserPlaceType.WORK) return <TwoCommutersIllustration width={48} />;
  if (userPlaceType === UserPlaceType.HOME) return <HouseSimpleIllustration width={52} />;
  if (isStopType(userPlaceType)) return <TrainCarBusIllustration width={58} />;
  return <PedestrianFlatPathIllustration width={64} />;
}
