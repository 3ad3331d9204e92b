import { Circle, Path } from 'react-native-svg';
import { IllustrationFrame, type IllustrationProps, palette } from './IllustrationFrame';
import { Pedestrian } from './Pedestrian';

export const PedestrianSquigglyPathIllustration = ({ width }: IllustrationProps) => (
  <IllustrationFrame width={width} size={[60, 62]}>
    <Path
      d="M4 58h30c10 0 10-9 2-10s-8-9 1-10h8c8 0 8-8 2-12"
      stroke={palette.lightGreen}
      strokeWidth={3}
      strokeLinecap="round"
      strokeDasharray="5 5"
    />
    <Path d="M47 23c-6-7-9-10-9-14a9 9 0 0118 0c0 4-3 7-9 14z" fill={palette.yellow} />
    <Circle cx={47} cy={9} r={3.4} fill={palette.deepGreen} />
    <Pedestrian x={4} y={9} />
  </IllustrationFrame>
);
