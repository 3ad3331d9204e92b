import { type ColorValue, Dimensions, type StyleProp, View, type ViewStyle } from 'react-native';
import { Path, Svg } from 'react-native-svg';

interface EllipseBackgroundProps {
  color: ColorValue;
  style?: StyleProp<ViewStyle>;
  ellipseWidth?: number;
}

const WINDOW_WIDTH = Dimensions.get('window').width;

/** A wide, shallow curve that hangs from its top edge, for a coloured header to end in. */
export const EllipseBackground = ({ color, style, ellipseWidth = WINDOW_WIDTH }: EllipseBackgroundProps) => (
  <View style={{ width: ellipseWidth, aspectRatio: 9.4 }}>
    <Svg width="100%" height="100%" viewBox="0 0 376 40" style={[style]}>
      <Path
        d="M-.587-.145A249.355 110.16 0 0 0 162.463 37.21h50.417A249.355 110.16 0 0 0 375.563.036v-.181z"
        fill={color}
      />
    </Svg>
  </View>
);
