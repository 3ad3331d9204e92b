import { Circle, Path } from 'react-native-svg';
import { IllustrationFrame, type IllustrationProps, palette } from './IllustrationFrame';
import { Pedestrian } from './Pedestrian';

export const PedestrianFlatPathIllustration = ({ width }: IllustrationProps) => (
  <IllustrationFrame width={width} size={[84, 54]}>
    <Path d="M3 50h78" stroke={palette.lightGreen} strokeWidth={3} strokeLinecap="round" strokeDasharray="5 6" />
    <Path d="M68 47c-6-7-10-11-10-16a10 10 0 0120 0c0 5-4 9-10 16z" fill={palette.yellow} />
    <Circle cx={68} cy={31} r={3.8} fill={palette.deepGreen} />
    <Pedestrian x={14} y={3} />
  </IllustrationFrame>
);
