import { Circle, Path, Rect } from 'react-native-svg';
import { IllustrationFrame, type IllustrationProps, palette } from '../../places/illustrations/IllustrationFrame';

const WINDOWS = [66, 82, 98, 114];

/** A train between hills. */
export const MobilityLandscapeA = ({ width }: IllustrationProps) => (
  <IllustrationFrame width={width} size={[180, 110]}>
    <Circle cx={140} cy={26} r={13} fill={palette.yellow} />
    <Path d="M0 84l38-48 24 30 26-38 42 56z" fill={palette.mint} />
    <Path d="M26 51l12-15 12 15-7-3-5 6-5-5zM77 44l11-16 12 16-7-2-5 6-5-6z" fill={palette.white} />
    <Path d="M0 90c30-16 62-12 88-6s60 4 92-10v36H0z" fill={palette.lightGreen} />
    <Path d="M4 92h172" stroke={palette.darkGrey} strokeWidth={2} strokeLinecap="round" />
    <Path d="M132 62c11 0 20 7 23 18 1 5-1 8-6 8H46V66a4 4 0 014-4z" fill={palette.deepGreen} />
    <Path d="M46 78h109l.5 4H46z" fill={palette.yellow} />
    {WINDOWS.map((x) => (
      <Rect key={x} x={x - 10} y={66} width={11} height={8} rx={1.5} fill={palette.paleMint} />
    ))}
    <Path d="M124 66h8c7 0 13 3 16 8h-24z" fill={palette.paleMint} />
    {[60, 74, 126, 140].map((x) => (
      <Circle key={x} cx={x} cy={89} r={3.5} fill={palette.darkGrey} />
    ))}
    <Path d="M20 92V78M168 92V76" stroke={palette.hair} strokeWidth={2} />
    <Circle cx={20} cy={74} r={7} fill={palette.green} />
    <Circle cx={168} cy={72} r={7} fill={palette.green} />
  </IllustrationFrame>
);
