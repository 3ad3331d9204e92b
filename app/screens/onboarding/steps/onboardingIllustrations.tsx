import { Circle, G, Path, Rect } from 'react-native-svg';
import { IllustrationFrame, type IllustrationProps, ink } from '../../places/illustrations/IllustrationFrame';

/** A train travelling through a landscape. */
export const WelcomeIllustration = ({ width }: IllustrationProps) => (
  <IllustrationFrame width={width} size={[220, 180]}>
    <Circle cx={160} cy={42} r={20} fill={ink.yellow} />
    <Path d="M0 120l52-70 34 42 30-46 60 74z" fill={ink.lightGreen} />
    <Path d="M40 66l12-16 13 16-7-4-6 7-6-7zM106 60l10-14 12 14-7-3-5 7-5-6z" fill={ink.white} />
    <Path d="M0 130c40-22 80-18 118-8s72 4 102-12v70H0z" fill={ink.green} />
    <Path d="M6 158h208" stroke={ink.darkGrey} strokeWidth={3} strokeLinecap="round" />
    <Path d="M160 112c16 0 29 10 34 26 2 8-1 14-9 14H28v-34a6 6 0 016-6z" fill={ink.deepGreen} />
    <Path d="M28 136h165l1 6H28z" fill={ink.yellow} />
    {[38, 62, 86, 110, 134].map((x) => (
      <Rect key={x} x={x} y={119} width={17} height={12} rx={2.5} fill={ink.paleMint} />
    ))}
    <Path d="M158 119h8c9 0 16 4 20 12h-28z" fill={ink.paleMint} />
    {[48, 70, 150, 172].map((x) => (
      <Circle key={x} cx={x} cy={154} r={5} fill={ink.darkGrey} />
    ))}
  </IllustrationFrame>
);

export const NotificationIllustration = ({ width }: IllustrationProps) => (
  <IllustrationFrame width={width} size={[172, 209]}>
    <Rect x={34} y={8} width={104} height={194} rx={16} fill={ink.darkGrey} />
    <Rect x={40} y={14} width={92} height={182} rx={11} fill={ink.paleMint} />
    <Path d="M40 150c24-18 60-18 92 0v35a11 11 0 01-11 11H51a11 11 0 01-11-11z" fill={ink.lightGreen} />
    <Rect x={6} y={48} width={160} height={52} rx={12} fill={ink.white} stroke={ink.mint} strokeWidth={2} />
    <Circle cx={32} cy={74} r={14} fill={ink.deepGreen} />
    <Path d="M25 79h14l-2-3v-5a5 5 0 00-10 0v5zM30 81a2 2 0 004 0" fill={ink.white} />
    <Path d="M56 67h92M56 81h60" stroke={ink.grey} strokeWidth={5} strokeLinecap="round" />
    <Circle cx={158} cy={50} r={9} fill={ink.red} />
  </IllustrationFrame>
);

export const HouseInSunsetIllustration = ({ width }: IllustrationProps) => (
  <IllustrationFrame width={width} size={[223, 159]}>
    <Circle cx={150} cy={78} r={34} fill={ink.yellow} />
    <Path d="M0 104c40-34 84-34 124-8s70 14 99-14v77H0z" fill={ink.lightGreen} />
    <Path d="M0 128c60-20 120-14 223-4v35H0z" fill={ink.green} />
    <Rect x={62} y={78} width={56} height={50} fill={ink.white} />
    <Path d="M54 82l36-30 36 30z" fill={ink.red} />
    <Rect x={82} y={100} width={16} height={28} fill={ink.deepGreen} />
    <Rect x={68} y={88} width={10} height={10} fill={ink.yellow} />
    <Rect x={102} y={88} width={10} height={10} fill={ink.yellow} />
    <Path d="M170 132V104" stroke={ink.hair} strokeWidth={4} />
    <Circle cx={170} cy={96} r={15} fill={ink.deepGreen} />
    <Path d="M28 43c-9-13-15-17-15-26a15 15 0 0130 0c0 9-6 13-15 26z" fill={ink.deepGreen} />
    <Circle cx={28} cy={18} r={6} fill={ink.white} />
  </IllustrationFrame>
);

const Traveller = ({ x, coat, hair }: { x: number; coat: string; hair: string }) => (
  <G transform={`translate(${x} 190)`}>
    <Path d="M-8-46v44M8-46v44" stroke={ink.darkGrey} strokeWidth={11} strokeLinecap="round" />
    <Path d="M-18-80l-8 34M18-80l10 30" stroke={coat} strokeWidth={9} strokeLinecap="round" />
    <Path d="M-19-78c0-10 7-16 19-16s19 6 19 16v36h-38z" fill={coat} />
    <Circle cx={0} cy={-110} r={14} fill={ink.skin} />
    <Path d="M-14-108c-4-14 3-21 14-21s18 7 14 21c-3-6-8-9-9-11-5 4-12 4-19 11z" fill={hair} />
  </G>
);

/** Two travellers with their luggage. */
export const PeopleTravellingIllustration = ({ width }: IllustrationProps) => (
  <IllustrationFrame width={width} size={[205, 209]}>
    <Circle cx={102} cy={110} r={94} fill={ink.paleMint} />
    <Path d="M16 194h173" stroke={ink.grey} strokeWidth={3} strokeLinecap="round" />
    <Traveller x={70} coat={ink.deepGreen} hair={ink.hair} />
    <Traveller x={130} coat={ink.yellow} hair={ink.darkGrey} />
    <Path d="M160 138v-18h18v18" stroke={ink.darkGrey} strokeWidth={3} />
    <Rect x={152} y={138} width={34} height={50} rx={6} fill={ink.red} />
    <Path d="M162 146v34M176 146v34" stroke={ink.white} strokeWidth={2.5} opacity={0.6} />
    <Rect x={18} y={156} width={30} height={32} rx={6} fill={ink.lightGreen} />
    <Path d="M26 156v-8h14v8" stroke={ink.darkGrey} strokeWidth={3} />
  </IllustrationFrame>
);
