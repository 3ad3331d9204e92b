import type { ReactElement } from 'react';
import type { UserPlaceType } from '../../../travel/places/userPlaceTitles';
import { HouseSimpleIllustration } from './HouseSimpleIllustration';
import { PedestrianSquigglyPathIllustration } from './PedestrianSquigglyPathIllustration';
import { TrainCarBusIllustration } from './TrainCarBusIllustration';
import { TwoCommutersIllustration } from './TwoCommutersIllustration';

const ILLUSTRATIONS: Readonly<Record<UserPlaceType, ReactElement>> = {
  HOME: <HouseSimpleIllustration width={42.32} />,
  WORK: <TwoCommutersIllustration width={43.8} />,
  PUBLIC_TRANSPORT: <TrainCarBusIllustration width={50.8} />,
  RAILWAY_STATION: <TrainCarBusIllustration width={50.8} />,
  CUSTOM: <PedestrianSquigglyPathIllustration width={40.59} />,
};

/** The illustration for a type of saved place. The home screen has its own. */
export const getIllustration = (userPlaceType: UserPlaceType): ReactElement => ILLUSTRATIONS[userPlaceType];
