import type { ColorValue, StyleProp, ViewStyle } from 'react-native';
import { Path, Svg } from 'react-native-svg';
import { colors } from '../../components/colors';

interface StarIconProps {
  fill?: ColorValue;
  stroke?: ColorValue;
  size: number;
  style?: StyleProp<ViewStyle>;
}

export const StarIcon = ({ fill = colors.white, stroke = colors.darkGrey, size, style }: StarIconProps) => (
  <Svg width={size} height={size} viewBox="0 0 24 24" style={[style]}>
    <Path
      d="M12 2.800l2.800 5.900 6.400.8-4.700 4.500 1.200 6.400L12 17.300l-5.700 3.100 1.200-6.400-4.700-4.500 6.400-.8z"
      fill={fill}
      stroke={stroke}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
);
