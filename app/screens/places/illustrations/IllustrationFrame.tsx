import type { ReactNode } from 'react';
import { type DimensionValue, View } from 'react-native';
import { Svg } from 'react-native-svg';

export interface IllustrationProps {
  width?: DimensionValue;
}

interface IllustrationFrameProps extends IllustrationProps {
  /** Size in the drawing's own units. */
  size: readonly [width: number, height: number];
  children: ReactNode;
}

/** Scales a drawing to a width. Hidden from screen readers. */
export const IllustrationFrame = ({ width, size: [ownWidth, ownHeight], children }: IllustrationFrameProps) => (
  <View style={{ width: width ?? ownWidth, aspectRatio: ownWidth / ownHeight }} aria-hidden>
    <Svg width="100%" height="100%" viewBox={`0 0 ${ownWidth} ${ownHeight}`} fill="none">
      {children}
    </Svg>
  </View>
);

export const palette = {
  deepGreen: '#00685E',
  green: '#00957A',
  lightGreen: '#33AA95',
  mint: '#CCEAE4',
  paleMint: '#E5F4F1',
  yellow: '#FAE053',
  red: '#D20000',
  grey: '#888B8E',
  darkGrey: '#4D4F53',
  skin: '#E8B796',
  hair: '#5B3A29',
  white: '#FFFFFF',
} as const;
