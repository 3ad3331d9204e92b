import type { StyleProp, ViewStyle } from 'react-native';
import { Circle, Path, Rect, Svg } from 'react-native-svg';
import { IllustrationFrame, type IllustrationProps, palette } from '../places/illustrations/IllustrationFrame';

export const StationIllustration = ({ width }: IllustrationProps) => (
  <IllustrationFrame width={width} size={[150, 90]}>
    <Path d="M6 82h138" stroke={palette.darkGrey} strokeWidth={3} strokeLinecap="round" />
    <Rect x={28} y={38} width={94} height={42} fill={palette.white} />
    <Path d="M20 40l16-18h78l16 18z" fill={palette.deepGreen} />
    <Path d="M62 30h26V14l-13-9-13 9z" fill={palette.lightGreen} />
    <Circle cx={75} cy={19} r={7} fill={palette.white} />
    <Path d="M75 15v4l3 2" stroke={palette.darkGrey} strokeWidth={1.6} strokeLinecap="round" />
    <Path d="M66 80V56a9 9 0 0118 0v24z" fill={palette.deepGreen} />
    {[36, 50, 92, 106].map((x) => (
      <Rect key={x} x={x} y={50} width={9} height={14} rx={2} fill={palette.yellow} />
    ))}
    <Path d="M14 80V58M136 80V58" stroke={palette.hair} strokeWidth={2.5} />
    <Circle cx={14} cy={54} r={9} fill={palette.green} />
    <Circle cx={136} cy={54} r={9} fill={palette.green} />
  </IllustrationFrame>
);

export const ConductorIllustration = ({ width }: IllustrationProps) => (
  <IllustrationFrame width={width} size={[70, 84]}>
    <Circle cx={35} cy={44} r={34} fill={palette.paleMint} />
    <Path d="M11 80c0-17 10-25 24-25s24 8 24 25z" fill={palette.deepGreen} />
    <Path d="M30 55h10l-5 13z" fill={palette.white} />
    <Path d="M33 58h4l1.500 10-3.500 4-3.500-4z" fill={palette.yellow} />
    <Circle cx={35} cy={40} r={13} fill={palette.skin} />
    <Path d="M21 34c0-11 6-17 14-17s14 6 14 17z" fill={palette.deepGreen} />
    <Path d="M19 34h32l-4 4H23z" fill={palette.darkGrey} />
    <Circle cx={35} cy={26} r={3.5} fill={palette.yellow} />
    <Path d="M30 46c3 2.500 7 2.500 10 0" stroke={palette.hair} strokeWidth={1.8} strokeLinecap="round" />
  </IllustrationFrame>
);

interface CheckMarkIconProps {
  width?: number;
  height?: number;
  style?: StyleProp<ViewStyle>;
}

export const CheckMarkIcon = ({ width = 55, height = 39, style }: CheckMarkIconProps) => (
  <Svg width={width} height={height} viewBox="0 0 55 39" fill="none" style={[style]} aria-hidden>
    <Path d="M3 20L19 36M19 36L52 3" stroke={palette.deepGreen} strokeWidth={5} strokeLinecap="round" />
  </Svg>
);
