import { type DimensionValue, View } from 'react-native';
import { Circle, Path, Rect, Svg } from 'react-native-svg';

const WINDOWS = [62, 79, 96, 113, 130];

/** A train on its way. */
export const TogAIllustration = ({ width = 150 }: { width?: DimensionValue }) => (
  <View style={{ width, aspectRatio: 2 }} aria-hidden>
    <Svg width="100%" height="100%" viewBox="0 0 150 75" fill="none">
      <Path d="M4 60C14 34 40 40 52 28s34-20 50-8 36 8 44 40z" fill="#E5F4F1" />
      <Path d="M2 66h146" stroke="#888B8E" strokeWidth={2.5} strokeLinecap="round" />
      <Path d="M10 50c4-17 15-26 33-26h107v34H17c-6 0-9-3-7-8z" fill="#00685E" />
      <Path d="M22 43c4-9 11-13 21-13h6v13z" fill="#CCEAE4" />
      {WINDOWS.map((x) => (
        <Rect key={x} x={x} y={30} width={12} height={11} rx={2} fill="#CCEAE4" />
      ))}
      <Path d="M11 48h139v4H10z" fill="#33AA95" />
      <Circle cx={17} cy={53} r={2.5} fill="#FAE053" />
      {[36, 52, 116, 132].map((x) => (
        <Circle key={x} cx={x} cy={60} r={5} fill="#2B2B2C" stroke="white" strokeWidth={1.5} />
      ))}
    </Svg>
  </View>
);
