import { Circle, Path } from 'react-native-svg';
import { IllustrationFrame, type IllustrationProps, palette } from '../../places/illustrations/IllustrationFrame';

/** Two routes that cross on a map. */
export const TrafficAndRoutesIllustration = ({ width }: IllustrationProps) => (
  <IllustrationFrame width={width} size={[180, 80]}>
    <Path d="M8 70L28 14l40 8 44-10 44 10 16 48-56 6-48-8z" fill={palette.paleMint} />
    <Path d="M68 22l-8 46M112 12l4 64" stroke={palette.mint} strokeWidth={3} />
    <Path
      d="M30 58c20 4 26-24 48-22s22 26 42 24 18-26 34-26"
      stroke={palette.deepGreen}
      strokeWidth={5}
      strokeLinecap="round"
    />
    <Path
      d="M42 28c18-4 32 34 54 32s20-32 48-36"
      stroke={palette.lightGreen}
      strokeWidth={4}
      strokeLinecap="round"
      strokeDasharray="7 7"
    />
    {[
      [30, 58],
      [78, 36],
      [120, 60],
    ].map(([x, y]) => (
      <Circle key={x} cx={x} cy={y} r={5} fill={palette.white} stroke={palette.deepGreen} strokeWidth={3} />
    ))}
    <Path d="M154 36c-8-9-12-13-12-18a12 12 0 0124 0c0 5-4 9-12 18z" fill={palette.yellow} />
    <Circle cx={154} cy={18} r={4.5} fill={palette.deepGreen} />
  </IllustrationFrame>
);
