import { Circle, G, Path } from 'react-native-svg';
import { palette } from './IllustrationFrame';

/** A person walking to the right, 24 units wide and 46 high. */
export const Pedestrian = ({ x, y }: { x: number; y: number }) => (
  <G transform={`translate(${x} ${y})`}>
    <Path d="M11 27l-6 9-3 8M12 27l6 8 1 9" stroke={palette.darkGrey} strokeWidth={4} strokeLinecap="round" />
    <Path d="M8 14l-5 9M15 15l6 7" stroke={palette.green} strokeWidth={3.5} strokeLinecap="round" />
    <Path d="M7 15c0-3 2-5 5-5s5 2 5 5l-1 14H7z" fill={palette.deepGreen} />
    <Circle cx={13} cy={5} r={4.6} fill={palette.skin} />
    <Path d="M8 6c-1-5 2-7 5-7s5 2 5 4c-3 1-5 0-6 0-1 2-2 3-4 3z" fill={palette.hair} />
  </G>
);
