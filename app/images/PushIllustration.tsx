import { type DimensionValue, View } from 'react-native';
import { Circle, Path, Rect, Svg } from 'react-native-svg';

/** A phone that tells about a train. */
export const PushIllustration = ({ height = 126 }: { height?: DimensionValue }) => (
  <View style={{ height, aspectRatio: 170 / 126 }} aria-hidden>
    <Svg width="100%" height="100%" viewBox="0 0 170 126" fill="none">
      <Path d="M8 96C4 60 26 50 44 38s36-30 64-22 26 26 42 40 12 38-6 46H20c-7 0-11-2-12-6z" fill="#E5F4F1" />
      <Rect x={52} y={8} width={62} height={112} rx={10} fill="#2B2B2C" />
      <Rect x={56} y={13} width={54} height={102} rx={6} fill="white" />
      <Rect x={76} y={16} width={14} height={3} rx={1.5} fill="#888B8E" />
      <Path d="M64 92h38" stroke="#888B8E" strokeWidth={2} strokeLinecap="round" />
      <Path d="M66 74c0-6 4-10 10-10h14c6 0 10 4 10 10v10c0 3-2 5-5 5H71c-3 0-5-2-5-5z" fill="#00685E" />
      <Rect x={71} y={69} width={24} height={9} rx={2} fill="#CCEAE4" />
      <Circle cx={73} cy={84} r={2} fill="#FAE053" />
      <Circle cx={93} cy={84} r={2} fill="#FAE053" />
      <Rect x={34} y={28} width={100} height={28} rx={8} fill="white" stroke="#00957A" strokeWidth={2} />
      <Circle cx={49} cy={42} r={8} fill="#CCEAE4" />
      <Path d="M45 45h8l-1.5-2v-3a2.5 2.5 0 00-5 0v3zM48 46.5h2" stroke="#00685E" strokeWidth={1.4} />
      <Path d="M63 38h56M63 46h36" stroke="#888B8E" strokeWidth={3} strokeLinecap="round" />
      <Circle cx={134} cy={28} r={7} fill="#D20000" stroke="white" strokeWidth={2} />
    </Svg>
  </View>
);
