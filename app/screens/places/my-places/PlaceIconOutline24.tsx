import type { StyleProp, ViewStyle } from 'react-native';
import {
  BusOutline24Icon,
  HomeOutline24Icon,
  ListOutline24Icon,
  TrainOutline24Icon,
} from '../../../design-system/icons';
import { UserPlaceType } from '../selectable-place/userPlaceTitles';

const icons = {
  [UserPlaceType.HOME]: HomeOutline24Icon,
  [UserPlaceType.WORK]: ListOutline24Icon,
  [UserPlaceType.PUBLIC_TRANSPORT]: BusOutline24Icon,
  [UserPlaceType.RAILWAY_STATION]: TrainOutline24Icon,
  [UserPlaceType.CUSTOM]: undefined,
};

/** What kind of place it is; nothing for one like any other. */
export function PlaceIconOutline24({ type, style }: { type: UserPlaceType; style?: StyleProp<ViewStyle> }) {
  const Icon = icons[type];
  return Icon ? <Icon style={style} /> : null;
}
