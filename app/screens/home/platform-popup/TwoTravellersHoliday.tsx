import { Circle, Path, Rect } from 'react-native-svg';
import { IllustrationFrame, type IllustrationProps, palette } from '../../places/illustrations/IllustrationFrame';

export const TwoTravellersHoliday = ({ width }: IllustrationProps) => (
  <IllustrationFrame width={width} size={[110, 90]}>
    <Path d="M2 88l26-38 14 18 16-26 48 46z" fill={palette.lightGreen} />
    <Path d="M28 50l-8 12 8-2 5 4zM58 42l-8 13 8-3 9 5z" fill={palette.white} />
    <Path d="M24 88V28M30 88V28" stroke={palette.red} strokeWidth={3} strokeLinecap="round" />
    <Path d="M38 68v19M47 68v19" stroke={palette.darkGrey} strokeWidth={6} strokeLinecap="round" />
    <Path d="M32 52c0-5 5-8 11-8s11 3 11 8v19H32z" fill={palette.yellow} />
    <Path d="M33 52l-6 12" stroke={palette.yellow} strokeWidth={5} strokeLinecap="round" />
    <Circle cx={43} cy={35} r={7} fill={palette.skin} />
    <Path d="M35 34c0-6 3-9 8-9s8 3 8 9z" fill={palette.red} />
    <Circle cx={43} cy={24} r={2.5} fill={palette.white} />
    <Path d="M66 70v17M75 70v17" stroke={palette.deepGreen} strokeWidth={6} strokeLinecap="round" />
    <Path d="M60 54c0-5 5-8 11-8s11 3 11 8v19H60z" fill={palette.deepGreen} />
    <Path d="M81 54l7 13" stroke={palette.deepGreen} strokeWidth={5} strokeLinecap="round" />
    <Circle cx={71} cy={37} r={7} fill={palette.skin} />
    <Path d="M63 42c-2-9 1-14 8-14s10 5 8 14c-1-3-2-6-3-8-3 1-6 1-9 0-1 3-2 5-4 8z" fill={palette.hair} />
    <Path d="M85 70v-4h8v4" stroke={palette.darkGrey} strokeWidth={2} />
    <Rect x={81} y={70} width={16} height={17} rx={2} fill={palette.hair} />
    <Path d="M86 70v17M92 70v17" stroke={palette.yellow} strokeWidth={1.5} />
  </IllustrationFrame>
);
