import { Circle, G, Path, Rect } from 'react-native-svg';
import { IllustrationFrame, type IllustrationProps, palette } from '../../places/illustrations/IllustrationFrame';

/** A train travelling through a landscape. */
export const WelcomeIllustration = ({ width }: IllustrationProps) => (
  <IllustrationFrame width={width} size={[220, 180]}>
    <Circle cx={160} cy={42} r={20} fill={palette.yellow} />
    <Path d="M0 120l52-70 34 42 30-46 60 74z" fill={palette.lightGreen} />
    <Path d="M40 66l12-16 13 16-7-4-6 7-6-7zM106 60l10-14 12 14-7-3-5 7-5-6z" fill={palette.white} />
    <Path d="M0 130c40-22 80-18 118-8s72 4 102-12v70H0z" fill={palette.green} />
    <Path d="M6 158h208" stroke={palette.darkGrey} strokeWidth={3} strokeLinecap="round" />
    <Path d="M160 112c16 0 29 10 34 26 2 8-1 14-9 14H28v-34a6 6 0 016-6z" fill={palette.deepGreen} />
    <Path d="M28 136h165l1 6H28z" fill={palette.yellow} />
    {[38, 62, 86, 110, 134].map((x) => (
      <Rect key={x} x={x} y={119} width={17} height={12} rx={2.5} fill={palette.paleMint} />
    ))}
    <Path d="M158 119h8c9 0 16 4 20 12h-28z" fill={palette.paleMint} />
    {[48, 70, 150, 172].map((x) => (
      <Circle key={x} cx={x} cy={154} r={5} fill={palette.darkGrey} />
    ))}
  </IllustrationFrame>
);

export const NotificationIllustration = ({ width }: IllustrationProps) => (
  <IllustrationFrame width={width} size={[172, 209]}>
    <Rect x={34} y={8} width={104} height={194} rx={16} fill={palette.darkGrey} />
    <Rect x={40} y={14} width={92} height={182} rx={11} fill={palette.paleMint} />
    <Path d="M40 150c24-18 60-18 92 0v35a11 11 0 01-11 11H51a11 11 0 01-11-11z" fill={palette.lightGreen} />
    <Rect x={6} y={48} width={160} height={52} rx={12} fill={palette.white} stroke={palette.mint} strokeWidth={2} />
    <Circle cx={32} cy={74} r={14} fill={palette.deepGreen} />
    <Path d="M25 79h14l-2-3v-5a5 5 0 00-10 0v5zM30 81a2 2 0 004 0" fill={palette.white} />
    <Path d="M56 67h92M56 81h60" stroke={palette.grey} strokeWidth={5} strokeLinecap="round" />
    <Circle cx={158} cy={50} r={9} fill={palette.red} />
  </IllustrationFrame>
);

export const HouseInSunsetIllustration = ({ width }: IllustrationProps) => (
  <IllustrationFrame width={width} size={[223, 159]}>
    <Circle cx={150} cy={78} r={34} fill={palette.yellow} />
    <Path d="M0 104c40-34 84-34 124-8s70 14 99-14v77H0z" fill={palette.lightGreen} />
    <Path d="M0 128c60-20 120-14 223-4v35H0z" fill={palette.green} />
    <Rect x={62} y={78} width={56} height={50} fill={palette.white} />
    <Path d="M54 82l36-30 36 30z" fill={palette.red} />
    <Rect x={82} y={100} width={16} height={28} fill={palette.deepGreen} />
    <Rect x={68} y={88} width={10} height={10} fill={palette.yellow} />
    <Rect x={102} y={88} width={10} height={10} fill={palette.yellow} />
    <Path d="M170 132V104" stroke={palette.hair} strokeWidth={4} />
    <Circle cx={170} cy={96} r={15} fill={palette.deepGreen} />
    <Path d="M28 43c-9-13-15-17-15-26a15 15 0 0130 0c0 9-6 13-15 26z" fill={palette.deepGreen} />
    <Circle cx={28} cy={18} r={6} fill={palette.white} />
  </IllustrationFrame>
);

const Traveller = ({ x, coat, hair }: { x: number; coat: string; hair: string }) => (
  <G transform={`translate(${x} 190)`}>
    <Path d="M-8-46v44M8-46v44" stroke={palette.darkGrey} strokeWidth={11} strokeLinecap="round" />
    <Path d="M-18-80l-8 34M18-80l10 30" stroke={coat} strokeWidth={9} strokeLinecap="round" />
    <Path d="M-19-78c0-10 7-16 19-16s19 6 19 16v36h-38z" fill={coat} />
    <Circle cx={0} cy={-110} r={14} fill={palette.skin} />
    <Path d="M-14-108c-4-14 3-21 14-21s18 7 14 21c-3-6-8-9-9-11-5 4-12 4-19 11z" fill={hair} />
  </G>
);

/** Two travellers with their luggage. */
export const PeopleTravellingIllustration = ({ width }: IllustrationProps) => (
  <IllustrationFrame width={width} size={[205, 209]}>
    <Circle cx={102} cy={110} r={94} fill={palette.paleMint} />
    <Path d="M16 194h173" stroke={palette.grey} strokeWidth={3} strokeLinecap="round" />
    <Traveller x={70} coat={palette.deepGreen} hair={palette.hair} />
    <Traveller x={130} coat={palette.yellow} hair={palette.darkGrey} />
    <Path d="M160 138v-18h18v18" stroke={palette.darkGrey} strokeWidth={3} />
    <Rect x={152} y={138} width={34} height={50} rx={6} fill={palette.red} />
    <Path d="M162 146v34M176 146v34" stroke={palette.white} strokeWidth={2.5} opacity={0.6} />
    <Rect x={18} y={156} width={30} height={32} rx={6} fill={palette.lightGreen} />
    <Path d="M26 156v-8h14v8" stroke={palette.darkGrey} strokeWidth={3} />
  </IllustrationFrame>
);
