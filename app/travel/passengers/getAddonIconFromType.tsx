import type { ReactElement } from 'react';
import {
  BicycleOutline24Icon,
  LargeDogOutline24Icon,
  SmallDogOutline24Icon,
  StrollerOutline24Icon,
  WheelchairOutline24Icon,
} from '../../design-system/icons';
import { AddonType } from './AddonType';

const icons = {
  [AddonType.BICYCLE]: BicycleOutline24Icon,
  [AddonType.STROLLER]: StrollerOutline24Icon,
  [AddonType.WHEELCHAIR]: WheelchairOutline24Icon,
  [AddonType.SMALL_ANIMAL]: SmallDogOutline24Icon,
  [AddonType.LARGE_ANIMAL]: LargeDogOutline24Icon,
};

export function getAddonIconFromType(type: AddonType): ReactElement {
  const Icon = icons[type];
  return <Icon />;
}
