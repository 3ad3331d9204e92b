import type { StyleProp, ViewStyle } from 'react-native';
import {
  DropdownDownFill18Icon,
  DropdownDownFill24Icon,
  DropdownDownFill30Icon,
  DropdownUpFill18Icon,
  DropdownUpFill24Icon,
  DropdownUpFill30Icon,
} from '../../design-system/icons';

interface ChevronProps {
  /** Points up instead of down. */
  isFlipped?: boolean;
  style?: StyleProp<ViewStyle>;
  /** 18 or 24; any other size is drawn at 30. */
  size?: number;
}

const DOWN = { 18: DropdownDownFill18Icon, 24: DropdownDownFill24Icon, 30: DropdownDownFill30Icon };
const UP = { 18: DropdownUpFill18Icon, 24: DropdownUpFill24Icon, 30: DropdownUpFill30Icon };

export function Chevron({ isFlipped = false, style, size = 24 }: ChevronProps) {
  const drawnSize = size === 18 || size === 24 ? size : 30;
  const Icon = (isFlipped ? UP : DOWN)[drawnSize];
  return <Icon {...(isFlipped && { alignSelf: 'flex-start' })} style={style} />;
}
