import type { ReactElement } from 'react';
import { useHomeScreenSettingsContext } from '../../../core/home-settings/useHomeScreenSettingsContext';
import type { UserPlace } from '../../../travel/places/selectablePlace';
import { useReloadMyPlaces } from '../../../travel/places/useMyPlaces';
import type { UserPlaceType } from '../../../travel/places/userPlaceTitles';
import { HouseSimpleIllustration } from '../../places/illustrations/HouseSimpleIllustration';
import { PedestrianFlatPathIllustration } from '../../places/illustrations/PedestrianFlatPathIllustration';
import { TrainCarBusIllustration } from '../../places/illustrations/TrainCarBusIllustration';
import { TwoCommutersIllustration } from '../../places/illustrations/TwoCommutersIllustration';
import { myPlacesHomeTexts } from './myPlacesHomeTexts';

/** Whether the section is shown, and a function to reload it. */
export function useMyPlacesHomeScreen() {
  const { isMyPlacesVisible } = useHomeScreenSettingsContext().settingsState;
  return { showMyPlaces: isMyPlacesVisible, reloadMyPlaces: useReloadMyPlaces() };
}

interface PlaceCard {
  /** Sort order: home, work, then all others. */
  rank: number;
  /** Whether the card opens the stop's departures. Other cards search for a journey to the place. */
  isStop: boolean;
  illustration: ReactElement;
}

const STOP_CARD: PlaceCard = { rank: 2, isStop: true, illustration: <TrainCarBusIllustration width={58} /> };

const CARDS: Readonly<Record<UserPlaceType, PlaceCard>> = {
  HOME: { rank: 0, isStop: false, illustration: <HouseSimpleIllustration width={52} /> },
  WORK: { rank: 1, isStop: false, illustration: <TwoCommutersIllustration width={48} /> },
  PUBLIC_TRANSPORT: STOP_CARD,
  RAILWAY_STATION: STOP_CARD,
  CUSTOM: { rank: 2, isStop: false, illustration: <PedestrianFlatPathIllustration width={64} /> },
};

export const sortPlaces = (a: UserPlace, b: UserPlace): number =>
  CARDS[a.userPlaceType].rank - CARDS[b.userPlaceType].rank;

export const isStopType = (type: UserPlaceType): boolean => CARDS[type].isStop;

export const getDescription = (userPlaceType: UserPlaceType): string =>
  myPlacesHomeTexts(isStopType(userPlaceType) ? 'see_departures' : 'travel_here');

export const getAccessibilityLabel = (userPlaceType: UserPlaceType, title: string): string =>
  `${myPlacesHomeTexts(isStopType(userPlaceType) ? 'place_stop_accessibility' : 'place_address_accessibility')} ${title}`;

export const getIllustration = (userPlaceType: UserPlaceType): ReactElement => CARDS[userPlaceType].illustration;
