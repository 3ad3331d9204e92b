import { type DimensionValue, View } from 'react-native';
import { Circle, Path, Rect, Svg } from 'react-native-svg';

/** A train and a tram side by side. */
export const TrainTramIllustration = ({ width = 150 }: { width?: DimensionValue }) => (
  <View style={{ width, aspectRatio: 2 }} aria-hidden>
    <Svg width="100%" height="100%" viewBox="0 0 150 75" fill="none">
      <Path d="M4 60C14 34 40 40 52 28s34-20 50-8 36 8 44 40z" fill="#E5F4F1" />
      <Path d="M2 66h146" stroke="#888B8E" strokeWidth={2.5} strokeLinecap="round" />
      <Path d="M0 26h48c12 0 18 8 21 22 2 6-1 10-7 10H0z" fill="#00685E" />
      <Path d="M50 31c7 1 11 5 13 12H50z" fill="#CCEAE4" />
      {[4, 19, 34].map((x) => (
        <Rect key={x} x={x} y={31} width={11} height={11} rx={2} fill="#CCEAE4" />
      ))}
      <Path d="M0 50h70v3H0z" fill="#33AA95" />
      <Path d="M92 22 104 12l12 10" stroke="#2B2B2C" strokeWidth={1.5} />
      <Path d="M82 26c0-3 2-5 5-5h56c3 0 5 2 5 5v32H82z" fill="#003A70" />
      {[86, 101, 116, 131].map((x) => (
        <Rect key={x} x={x} y={28} width={12} height={14} rx={2} fill="#D6E8F7" />
      ))}
      {[12, 28, 50, 94, 136].map((x) => (
        <Circle key={x} cx={x} cy={60} r={5} fill="#2B2B2C" stroke="white" strokeWidth={1.5} />
      ))}
    </Svg>
  </View>
);
