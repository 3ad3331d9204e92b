import { type DimensionValue, View } from 'react-native';
import { Circle, Path, Rect, Svg } from 'react-native-svg';

export const ClaimSentIllustration = ({ width }: { width: DimensionValue }) => (
  <View style={{ width, aspectRatio: 1 }} aria-hidden>
    <Svg width="100%" height="100%" viewBox="0 0 120 120" fill="none">
      <Circle cx={60} cy={60} r={56} fill="#E5F4F1" />
      <Path
        d="M50 58l13-27c1.4-3 4-4.5 7-3.5 4.5 1.5 6 5.5 5 10L72 51h17c6 0 9 5 7 10l-8.5 24c-1.5 4-4.5 6-8.5 6H58c-4.5 0-8-2-8-6z"
        fill="#FBE675"
      />
      <Path d="M75 62h18M73 72h17M71 82h15" stroke="#E5A80C" strokeWidth={2.5} strokeLinecap="round" />
      <Rect x={26} y={54} width={21} height={40} rx={5} fill="#00685E" />
      <Circle cx={36.5} cy={85} r={3} fill="#CCEAE4" />
      <Path d="M30 34l-5-7M43 27l-2-8M21 45l-8-3" stroke="#33AA95" strokeWidth={3.5} strokeLinecap="round" />
    </Svg>
  </View>
);
