import type { ReactNode } from 'react';
import { type DimensionValue, View } from 'react-native';
import { Circle, Path, Rect, Svg } from 'react-native-svg';

interface IllustrationProps {
  width?: DimensionValue;
}

/** A train that waits at a red signal: something went wrong. */
export const ErrorIllustration = ({ width }: IllustrationProps) => (
  <TrainWithSign width={width} ground="#FDE6E6" sign="#D20000">
    <Path d="M86 79v9" stroke="white" strokeWidth={4} strokeLinecap="round" />
    <Circle cx={86} cy={94.5} r={2.4} fill="white" />
  </TrainWithSign>
);

/** The train goes: it worked. */
export const SuccessIllustration = ({ width }: IllustrationProps) => (
  <TrainWithSign width={width} ground="#E5F4F1" sign="#00957A">
    <Path d="M79 86.5l5 5 9.5-10" stroke="white" strokeWidth={4} strokeLinecap="round" strokeLinejoin="round" />
  </TrainWithSign>
);

interface TrainWithSignProps extends IllustrationProps {
  ground: string;
  sign: string;
  children: ReactNode;
}

const TrainWithSign = ({ width = 120, ground, sign, children }: TrainWithSignProps) => (
  <View style={{ width, maxWidth: 150, aspectRatio: 1 }} aria-hidden>
    <Svg width="100%" height="100%" viewBox="0 0 120 120" fill="none">
      <Circle cx={60} cy={60} r={56} fill={ground} />
      <Path d="M47 88L36 108M73 88l11 20M41 99h38" stroke="#888B8E" strokeWidth={3} strokeLinecap="round" />
      <Path d="M36 40c0-13 9-20 24-20s24 7 24 20v38c0 7-4 11-11 11H47c-7 0-11-4-11-11z" fill="#00685E" />
      <Path d="M42 41c0-8 6-12 18-12s18 4 18 12v9c0 3-2 5-5 5H47c-3 0-5-2-5-5z" fill="#CCEAE4" />
      <Path d="M47 50l11-20h8L54 54h-7c-2 0-3-2 0-4z" fill="white" fillOpacity={0.55} />
      <Rect x={36} y={61} width={48} height={5} fill="#33AA95" />
      <Circle cx={46} cy={77} r={4} fill="#FAE053" />
      <Circle cx={74} cy={77} r={4} fill="#FAE053" />
      <Circle cx={86} cy={86} r={18} fill={ground} />
      <Circle cx={86} cy={86} r={15} fill={sign} />
      {children}
    </Svg>
  </View>
);
