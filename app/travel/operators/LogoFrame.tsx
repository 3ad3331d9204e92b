import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Svg } from 'react-native-svg';

export interface LogoProps {
  style?: StyleProp<ViewStyle>;
}

interface LogoFrameProps extends LogoProps {
  /** In the units of the drawing. */
  size: readonly [width: number, height: number];
  /** At 1, a unit of the drawing is a point on the screen. */
  scale?: number;
  children: ReactNode;
}

/** Hidden from screen readers, so the component around it must name the operator. */
export const LogoFrame = ({ size: [width, height], scale = 1, style, children }: LogoFrameProps) => (
  <View style={style} aria-hidden>
    <Svg width={width * scale} height={height * scale} viewBox={`0 0 ${width} ${height}`} fill="none">
      {children}
    </Svg>
  </View>
);
