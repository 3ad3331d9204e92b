import { type DimensionValue, View } from 'react-native';
import { Circle, Path, Rect, Svg } from 'react-native-svg';

const WINDOWS = [44, 64, 84, 104];

/** A bus on its way. */
export const BussAIllustration = ({ width = 150 }: { width?: DimensionValue }) => (
  <View style={{ width, aspectRatio: 2 }} aria-hidden>
    <Svg width="100%" height="100%" viewBox="0 0 150 75" fill="none">
      <Path d="M6 60C18 36 38 44 54 30s30-20 46-6 34 8 44 36z" fill="#E5F4F1" />
      <Path d="M2 66h146" stroke="#888B8E" strokeWidth={2.5} strokeLinecap="round" />
      <Path d="M22 22c0-4 3-7 7-7h92c4 0 7 3 7 7v38H22z" fill="#B3261E" />
      <Path d="M22 26h16v16H22z" fill="#CCEAE4" />
      {WINDOWS.map((x) => (
        <Rect key={x} x={x} y={24} width={16} height={13} rx={2} fill="#CCEAE4" />
      ))}
      <Path d="M22 48h106v4H22z" fill="#F4B9B5" />
      <Circle cx={26} cy={55} r={2.5} fill="#FAE053" />
      {[46, 106].map((x) => (
        <Circle key={x} cx={x} cy={60} r={7} fill="#2B2B2C" stroke="white" strokeWidth={2} />
      ))}
    </Svg>
  </View>
);
