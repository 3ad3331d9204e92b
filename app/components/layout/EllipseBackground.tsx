import { type ColorValue, type StyleProp, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { Path, Svg } from 'react-native-svg';

interface EllipseBackgroundProps {
  color: ColorValue;
  style?: StyleProp<ViewStyle>;
  ellipseWidth?: number;
}

/** A wide, shallow curve for the lower edge of a coloured header. */
export function EllipseBackground({ color, style, ellipseWidth }: EllipseBackgroundProps) {
  const { width } = useWindowDimensions();
  return (
    <View style={{ width: ellipseWidth ?? width, aspectRatio: 9.4 }}>
      <Svg width="100%" height="100%" viewBox="0 0 376 40" style={[style]}>
        <Path
          d="M-.587-.145A249.355 110.16 0 0 0 162.463 37.21h50.417A249.355 110.16 0 0 0 375.563.036v-.181z"
          fill={color}
        />
      </Svg>
    </View>
  );
}
