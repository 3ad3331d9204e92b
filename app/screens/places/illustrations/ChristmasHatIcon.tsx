import { Circle, Path, Rect } from 'react-native-svg';
import { IllustrationFrame, palette } from './IllustrationFrame';

export const ChristmasHatIcon = () => (
  <IllustrationFrame width={20} size={[24, 24]}>
    <Path d="M4 17C5 8 10 3 15 4c3 .5 5 3 6 7l-4-1 2 7z" fill={palette.red} />
    <Rect x={2} y={16} width={19} height={5} rx={2.5} fill={palette.white} stroke={palette.grey} strokeWidth={0.8} />
    <Circle cx={20.5} cy={12} r={2.6} fill={palette.white} stroke={palette.grey} strokeWidth={0.8} />
  </IllustrationFrame>
);
