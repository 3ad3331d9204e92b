import { Circle, Path } from 'react-native-svg';
import { IllustrationFrame, type IllustrationProps, palette } from './IllustrationFrame';

/** A map under a magnifying glass that finds nothing. */
export const EmptyStateIllustration = ({ width }: IllustrationProps) => (
  <IllustrationFrame width={width} size={[160, 110]}>
    <Path d="M14 30l44-14 44 14 44-14v72l-44 14-44-14-44 14z" fill={palette.paleMint} />
    <Path d="M58 16l44 14v72L58 88z" fill={palette.mint} />
    <Path d="M20 78c18-4 22-18 38-20s24 16 42 12 22-24 40-28" stroke={palette.white} strokeWidth={6} />
    <Path d="M26 44l22 6M112 84l24-8" stroke={palette.lightGreen} strokeWidth={3} strokeLinecap="round" />
    <Path d="M99 71l19 20" stroke={palette.darkGrey} strokeWidth={9} strokeLinecap="round" />
    <Circle cx={82} cy={51} r={27} fill={palette.white} stroke={palette.deepGreen} strokeWidth={6} />
    <Path
      d="M74 45c0-5 4-8 8.500-8s8.500 3 8.500 7.500c0 6-8.500 6-8.500 12"
      stroke={palette.green}
      strokeWidth={5}
      strokeLinecap="round"
    />
    <Circle cx={82.5} cy={65} r={3.2} fill={palette.green} />
  </IllustrationFrame>
);
