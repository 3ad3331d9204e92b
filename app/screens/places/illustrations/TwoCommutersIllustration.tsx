import { Circle, Path, Rect } from 'react-native-svg';
import { IllustrationFrame, type IllustrationProps, palette } from './IllustrationFrame';

export const TwoCommutersIllustration = ({ width }: IllustrationProps) => (
  <IllustrationFrame width={width} size={[64, 64]}>
    <Path d="M4 61h56" stroke={palette.grey} strokeWidth={2} strokeLinecap="round" />
    <Path d="M17 40v20M25 40v20" stroke={palette.darkGrey} strokeWidth={5} strokeLinecap="round" />
    <Path d="M12 26c0-4 4-7 9-7s9 3 9 7v17H12z" fill={palette.deepGreen} />
    <Path d="M13 26l-4 16" stroke={palette.deepGreen} strokeWidth={4} strokeLinecap="round" />
    <Rect x={3} y={43} width={12} height={9} rx={1.5} fill={palette.hair} />
    <Path d="M7 43v-2h4v2" stroke={palette.hair} strokeWidth={1.5} />
    <Path d="M21 19l-2 3 2 9 2-9z" fill={palette.yellow} />
    <Circle cx={21} cy={11} r={6} fill={palette.skin} />
    <Path d="M15 11c-1-6 3-8 6-8s7 2 6 7c-3 0-5-1-6-3-1 2-3 4-6 4z" fill={palette.hair} />
    <Path d="M40 43v17M48 43v17" stroke={palette.deepGreen} strokeWidth={5} strokeLinecap="round" />
    <Rect x={49} y={24} width={9} height={17} rx={4} fill={palette.red} />
    <Path d="M35 30c0-4 4-7 9-7s9 3 9 7v16H35z" fill={palette.yellow} />
    <Path d="M36 30l-3 13" stroke={palette.yellow} strokeWidth={4} strokeLinecap="round" />
    <Path d="M49 24v13" stroke={palette.red} strokeWidth={2} />
    <Circle cx={44} cy={15} r={6} fill={palette.skin} />
    <Path d="M38 21c-2-9 1-13 6-13s8 4 6 13c-1-3-2-6-2-8-3 1-6 1-8 0 0 3-1 5-2 8z" fill={palette.darkGrey} />
  </IllustrationFrame>
);
