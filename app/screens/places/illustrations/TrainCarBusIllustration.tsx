import { Circle, Path, Rect } from 'react-native-svg';
import { IllustrationFrame, type IllustrationProps, palette } from './IllustrationFrame';

/** A bus in front of a train. */
export const TrainCarBusIllustration = ({ width }: IllustrationProps) => (
  <IllustrationFrame width={width} size={[76, 56]}>
    <Path d="M2 53h72" stroke={palette.grey} strokeWidth={2} strokeLinecap="round" />
    <Path d="M2 12c0-2 2-4 4-4h34c10 0 18 8 20 18v8H2z" fill={palette.deepGreen} />
    <Path d="M2 29h58v5H2z" fill={palette.lightGreen} />
    <Rect x={6} y={14} width={10} height={9} rx={1.5} fill={palette.mint} />
    <Rect x={20} y={14} width={10} height={9} rx={1.5} fill={palette.mint} />
    <Path d="M34 14h7c5 0 9 3 11 9H34z" fill={palette.mint} />
    <Circle cx={9} cy={36} r={3} fill={palette.darkGrey} />
    <Rect x={22} y={25} width={50} height={24} rx={4} fill={palette.yellow} />
    <Rect x={26} y={29} width={9} height={8} rx={1.5} fill={palette.white} />
    <Rect x={38} y={29} width={9} height={8} rx={1.5} fill={palette.white} />
    <Rect x={50} y={29} width={9} height={8} rx={1.5} fill={palette.white} />
    <Path d="M62 29h7c2 0 3 1 3 3v8H62z" fill={palette.white} />
    <Path d="M22 42h50v3a4 4 0 01-4 4H26a4 4 0 01-4-4z" fill={palette.deepGreen} />
    <Circle cx={33} cy={49} r={4.5} fill={palette.darkGrey} />
    <Circle cx={33} cy={49} r={1.6} fill={palette.white} />
    <Circle cx={61} cy={49} r={4.5} fill={palette.darkGrey} />
    <Circle cx={61} cy={49} r={1.6} fill={palette.white} />
  </IllustrationFrame>
);
