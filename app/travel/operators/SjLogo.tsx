import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Path, Svg } from 'react-native-svg';

/** The logo of the operator of trains in the north and to Sweden. `style` can change its size. */
export const SjLogo = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View style={[{ width: 34, height: 34 }, style]}>
    <Svg width="100%" height="100%" viewBox="0 0 34 34" fill="none">
      <Path d="M17 1a16 16 0 1 1 0 32 16 16 0 0 1 0-32Z" fill="#2D2D2D" />
      <Path
        d="M16 12.2c-1-.9-2.3-1.4-3.8-1.4-2.2 0-3.8 1.1-3.8 3 0 3.9 5.4 2.7 5.4 4.7 0 .8-.8 1.2-1.9 1.2-1.2 0-2.4-.5-3.4-1.4M20.6 11v8.4c0 2.2-1 3.3-3.1 3.3M25.4 11v8.6"
        stroke="#FFF"
        strokeWidth={2.2}
        strokeLinecap="round"
      />
    </Svg>
  </View>
);
