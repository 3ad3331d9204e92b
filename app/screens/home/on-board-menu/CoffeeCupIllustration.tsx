import { Path } from 'react-native-svg';
import { IllustrationFrame, type IllustrationProps, palette } from '../../places/illustrations/IllustrationFrame';

export const CoffeeCupIllustration = ({ width }: IllustrationProps) => (
  <IllustrationFrame width={width} size={[26, 26]}>
    <Path d="M8 7c-2-2 2-3 0-5M13 7c-2-2 2-3 0-5" stroke={palette.mint} strokeWidth={1.5} strokeLinecap="round" />
    <Path d="M18 12h2.5a3 3 0 0 1 0 6H18" stroke={palette.white} strokeWidth={2} />
    <Path d="M3 10h15v6a5 5 0 0 1-5 5H8a5 5 0 0 1-5-5z" fill={palette.white} />
    <Path d="M4.5 11.5h12" stroke={palette.hair} strokeWidth={1.5} strokeLinecap="round" />
    <Path d="M2 24h17" stroke={palette.mint} strokeWidth={1.5} strokeLinecap="round" />
  </IllustrationFrame>
);
