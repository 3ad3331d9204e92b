import { Circle, Ellipse, Path, Rect } from 'react-native-svg';
import { LogoFrame, type LogoProps } from './LogoFrame';

/** The mark of the operator around Bergen: a wave over a hill. */
export const SkyssLogo = ({ style }: LogoProps) => (
  <LogoFrame size={[28, 42]} style={style}>
    <Circle cx={14} cy={21} r={13} fill="#E4572E" />
    <Path d="M5 23c3-5 6-5 9 0s6 5 9 0" stroke="#FFFFFF" strokeWidth={3.4} strokeLinecap="round" />
  </LogoFrame>
);

/** The mark of the operator of trains in the north. */
export const SJLogo = ({ style }: LogoProps) => (
  <LogoFrame size={[28, 42]} style={style}>
    <Rect x={1} y={11} width={26} height={20} rx={4} fill="#3B4A54" />
    <Path d="M6 25h16M6 21h16M6 17h16" stroke="#FFFFFF" strokeWidth={2} strokeLinecap="round" />
  </LogoFrame>
);

/** The mark of the operator around Tønsberg. */
export const VKTLogo = ({ style }: LogoProps) => (
  <LogoFrame size={[28, 42]} style={style}>
    <Circle cx={14} cy={21} r={13} fill="#00558C" />
    <Path d="M7 15l7 13 7-13" stroke="#FFFFFF" strokeWidth={3.6} strokeLinecap="round" strokeLinejoin="round" />
  </LogoFrame>
);

/** The shield of the operator around Moss. */
export const OKTLogo = ({ style }: LogoProps) => (
  <LogoFrame size={[23, 42]} style={style}>
    <Path d="M0 5h23v20c0 6-5 10-11.5 13C5 35 0 31 0 25V5Z" fill="#FFFFFF" />
    <Path d="M0 5h23v20c0 6-5 10-11.5 13C5 35 0 31 0 25V5Z" fill="#0085CA" />
    <Path d="M7.5 18v-4.5c0-2.6 2-4 4-6 2 2 4 3.4 4 6V18h-8Z" fill="#FFFFFF" />
    <Ellipse cx={11.5} cy={22.5} rx={7.5} ry={1.3} fill="#FFFFFF" />
    <Ellipse cx={11.5} cy={26.5} rx={6.5} ry={1.3} fill="#FFFFFF" />
    <Ellipse cx={11.5} cy={30.5} rx={4.5} ry={1.3} fill="#FFFFFF" />
  </LogoFrame>
);

/** Three bars on the way up, of the operator around Skien. */
export const FarteLogo = ({ style }: LogoProps) => (
  <LogoFrame size={[55, 42]} style={style}>
    <Path d="M3 33 15 9h9L12 33H3ZM17 33 29 9h9L26 33h-9ZM31 33 43 9h9L40 33h-9Z" fill="#6AC4AE" />
  </LogoFrame>
);

/** The mark of a company that runs trains in the south. */
export const GoAheadLogo = ({ style }: LogoProps) => (
  <LogoFrame size={[28, 42]} style={style}>
    <Rect x={1} y={8} width={26} height={26} rx={13} fill="#2F3E9E" />
    <Path d="M9 14l7 7-7 7M15 14l7 7-7 7" stroke="#FFFFFF" strokeWidth={2.8} strokeLinejoin="round" />
  </LogoFrame>
);
