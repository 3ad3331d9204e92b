import type { ReactElement } from 'react';
import { UserPlaceType } from '../../../travel/places/userPlaceTitles';
import { HouseSimpleIllustration } from './HouseSimpleIllustration';
import { PedestrianSquigglyPathIllustration } from './PedestrianSquigglyPathIllustration';
import { TrainCarBusIllustration } from './TrainCarBusIllustration';
import { TwoCommutersIllustration } from './TwoCommutersIllustration';

/** What stands for a kind of saved place; the home screen has pictures of its own. */
export function getIllustration(userPlaceType: UserPlaceType): ReactElement {
  switch (userPlaceType) {
    case UserPlaceType.WORK:
      return <TwoCommutersIllustration width={43.8} />;
    case UserPlaceType.HOME:
      return <HouseSimpleIllustration width={42.32} />;
    case UserPlaceType.PUBLIC_TRANSPORT:
    case UserPlaceType.RAILWAY_STATION:
      return <TrainCarBusIllustration width={50.8} />;
    default:
      return <PedestrianSquigglyPathIllustration width={40.59} />;
  }
}
