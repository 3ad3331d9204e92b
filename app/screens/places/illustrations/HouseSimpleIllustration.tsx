import { Circle, Path, Rect } from 'react-native-svg';
import { IllustrationFrame, type IllustrationProps, palette } from './IllustrationFrame';

export const HouseSimpleIllustration = ({ width }: IllustrationProps) => (
  <IllustrationFrame width={width} size={[64, 60]}>
    <Path d="M2 56h60" stroke={palette.grey} strokeWidth={2} strokeLinecap="round" />
    <Rect x={42} y={9} width={6} height={14} fill={palette.darkGrey} />
    <Path d="M12 28h40v28H12z" fill={palette.mint} />
    <Path d="M32 6L6 29l3.4 3.8L32 13l22.6 19.8L58 29z" fill={palette.deepGreen} />
    <Path d="M27 40a5 5 0 0110 0v16H27z" fill={palette.green} />
    <Circle cx={34.6} cy={48} r={1} fill={palette.yellow} />
    <Rect x={16.5} y={37} width={7} height={8} rx={1} fill={palette.yellow} />
    <Rect x={40.5} y={37} width={7} height={8} rx={1} fill={palette.yellow} />
    <Path d="M57 56V46" stroke={palette.hair} strokeWidth={2} />
    <Circle cx={57} cy={42} r={5} fill={palette.lightGreen} />
  </IllustrationFrame>
);
