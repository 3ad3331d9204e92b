import { type DimensionValue, type StyleProp, View, type ViewStyle } from 'react-native';
import { Path, Svg } from 'react-native-svg';
import type { Navigation } from '../../core/navigation/useNavigation';
import type { Drawing } from './SVGContainer';

interface WaveProps {
  width: DimensionValue;
  style?: StyleProp<ViewStyle>;
}

const Wave = ({ width, style, path }: WaveProps & { path: string }) => (
  <View style={[{ width, aspectRatio: 375 / 339 }, style]} aria-hidden>
    <Svg width="100%" height="100%" viewBox="0 0 375 339" fill="none">
      <Path d={path} stroke="#FFFFFF" strokeWidth={155} strokeLinecap="round" />
    </Svg>
  </View>
);

// Waves leave and enter a screen at 113 or 226 of 339, so that they connect.

export const WaveStart = (props: WaveProps) => <Wave {...props} path="M110 226C190 240 250 113 375 113H475" />;
export const WaveMid = (props: WaveProps) => <Wave {...props} path="M-100 113H0C130 113 245 226 375 226H475" />;

/** The part of the wave for a screen, based on its position in the stack. */
export function getBackgroundByNavigation(navigation: Navigation): Drawing {
  const { index, routeNames } = navigation.getState() as { index: number; routeNames: string[] };
  const isLast = index === routeNames.length - 1;
  const flip = index % 2 === 0 ? [{ scaleY: -1 }] : [];
  const mirror = isLast ? [{ scaleX: -1 }] : [];
  const Piece = index === 0 || isLast ? WaveStart : WaveMid;
  return <Piece width="100%" style={{ transform: [...mirror, ...flip] }} />;
}
