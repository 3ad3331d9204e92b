import { Path } from 'react-native-svg';
import { IllustrationFrame, type IllustrationProps, palette } from './IllustrationFrame';

export const TrashIllustration = ({ width }: IllustrationProps) => (
  <IllustrationFrame width={width} size={[60, 66]}>
    <Path d="M6 63h48" stroke={palette.grey} strokeWidth={2} strokeLinecap="round" />
    <Path d="M12 22h36l-4 37a4 4 0 01-4 3H20a4 4 0 01-4-3z" fill={palette.lightGreen} />
    <Path d="M23 29l2 26M30 29v26M37 29l-2 26" stroke={palette.mint} strokeWidth={3} strokeLinecap="round" />
    <Path d="M9 17L50 8l1.4 6L10.4 23z" fill={palette.deepGreen} />
    <Path d="M24 13l-1-5 11-2.4 1 5" stroke={palette.deepGreen} strokeWidth={3} strokeLinejoin="round" />
  </IllustrationFrame>
);
