import { Circle, Path, Rect } from 'react-native-svg';
import { IllustrationFrame, type IllustrationProps, palette } from '../../places/illustrations/IllustrationFrame';

/** A family on its way: two grown-ups, a child and a suitcase. */
export const GroupOfTravellersIllustration = ({ width }: IllustrationProps) => (
  <IllustrationFrame width={width} size={[96, 64]}>
    <Path d="M6 61h84" stroke={palette.grey} strokeWidth={2} strokeLinecap="round" />
    <Path d="M23 41v19M31 41v19" stroke={palette.darkGrey} strokeWidth={5} strokeLinecap="round" />
    <Path d="M18 27c0-4 4-7 9-7s9 3 9 7v17H18z" fill={palette.green} />
    <Circle cx={27} cy={12} r={6} fill={palette.skin} />
    <Path d="M21 12c-1-6 3-8 6-8s7 2 6 7c-3 0-5-1-6-3-1 2-3 4-6 4z" fill={palette.hair} />
    <Path d="M45 50v10M51 50v10" stroke={palette.deepGreen} strokeWidth={4} strokeLinecap="round" />
    <Path d="M41 42c0-3 3-5 7-5s7 2 7 5v10H41z" fill={palette.yellow} />
    <Circle cx={48} cy={31} r={5} fill={palette.skin} />
    <Path d="M43 31c0-5 2-7 5-7s5 2 5 7c-3-2-7-2-10 0z" fill={palette.darkGrey} />
    <Path d="M65 43v17M73 43v17" stroke={palette.deepGreen} strokeWidth={5} strokeLinecap="round" />
    <Path d="M60 30c0-4 4-7 9-7s9 3 9 7v16H60z" fill={palette.red} />
    <Path d="M61 30l-6 12M36 30l6 11" stroke={palette.skin} strokeWidth={3} strokeLinecap="round" />
    <Circle cx={69} cy={15} r={6} fill={palette.skin} />
    <Path d="M63 21c-2-9 1-13 6-13s8 4 6 13c-1-3-2-6-2-8-3 1-6 1-8 0 0 3-1 5-2 8z" fill={palette.darkGrey} />
    <Rect x={80} y={45} width={11} height={14} rx={2} fill={palette.lightGreen} />
    <Path d="M83 45v-6h5v6" stroke={palette.darkGrey} strokeWidth={1.5} />
  </IllustrationFrame>
);
