import type { StyleProp, ViewStyle } from 'react-native';
import { Box } from '../../design-system/Box';
import type { ColorName } from '../../design-system/theme';

interface HorizontalLineProps {
  style?: StyleProp<ViewStyle>;
  color?: ColorName;
}

export const HorizontalLine = ({ style, color = 'silver' }: HorizontalLineProps) => (
  <Box width="100%" height={1} overflow="hidden" backgroundColor={color} style={style} />
);
