import type { StyleProp, ViewStyle } from 'react-native';
import {
  BusOutline24Icon,
  HomeOutline24Icon,
  TrainOutline24Icon,
  WorkOutline24Icon,
} from '../../../design-system/icons';
import { UserPlaceType } from '../../../travel/places/userPlaceTitles';

const ICONS = {
  [UserPlaceType.HOME]: HomeOutline24Icon,
  [UserPlaceType.WORK]: WorkOutline24Icon,
  [UserPlaceType.PUBLIC_TRANSPORT]: BusOutline24Icon,
  [UserPlaceType.RAILWAY_STATION]: TrainOutline24Icon,
  [UserPlaceType.CUSTOM]: undefined,
};

interface PlaceIconOutline24Props {
  type: UserPlaceType;
  style?: StyleProp<ViewStyle>;
}

export function PlaceIconOutline24({ type, style }: PlaceIconOutline24Props) {
  const Icon = ICONS[type];
  return Icon ? <Icon style={style} /> : null;
}
