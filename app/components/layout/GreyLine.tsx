import type { StyleProp, ViewStyle } from 'react-native';
import { HorizontalLine } from './HorizontalLine';

export const GreyLine = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <HorizontalLine color="silver" style={style} />
);
