import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Svg } from 'react-native-svg';

export interface LogoProps {
  style?: StyleProp<ViewStyle>;
}

interface LogoFrameProps extends LogoProps {
  /** Of the drawing's own units. */
  size: readonly [width: number, height: number];
  /** 1 draws a unit as a point. */
  scale?: number;
  children: ReactNode;
}

/** Whoever shows a logo says aloud whose it is. */
export const LogoFrame = ({ size: [width, height], scale = 1, style, children }: LogoFrameProps) => (
  <View style={style} aria-hidden>
    <Svg width={width * scale} height={height * scale} viewBox={`0 0 ${width} ${height}`} fill="none">
      {children}
    </Svg>
  </View>
);
