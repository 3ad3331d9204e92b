import { Circle, G, Path } from 'react-native-svg';
import { IllustrationFrame, type IllustrationProps, palette } from '../../places/illustrations/IllustrationFrame';

interface PersonProps {
  x: number;
  /** Vertical position of the feet. */
  y: number;
  scale: number;
  coat: string;
  hair: string;
}

/** A person seen from the front, 26 units wide and 70 high. */
const Person = ({ x, y, scale, coat, hair }: PersonProps) => (
  <G transform={`translate(${x} ${y}) scale(${scale})`}>
    <Path d="M-5-26v24M5-26v24" stroke={palette.darkGrey} strokeWidth={7} strokeLinecap="round" />
    <Path d="M-10-42l-4 17M10-42l4 17" stroke={coat} strokeWidth={5} strokeLinecap="round" />
    <Path d="M-11-40c0-6 4-9 11-9s11 3 11 9v20h-22z" fill={coat} />
    <Circle cx={0} cy={-58} r={8} fill={palette.skin} />
    <Path d="M-8-57c-2-8 2-12 8-12s10 4 8 12c-2-3-4-5-5-6-3 2-7 2-11 6z" fill={hair} />
  </G>
);

/** A family on an outing. */
export const PeopleIllustration = ({ width }: IllustrationProps) => (
  <IllustrationFrame width={width} size={[390, 130]}>
    <Path d="M0 78c60-34 120-30 180-8s140 12 210-22v82H0z" fill={palette.paleMint} />
    <Path d="M0 104c80-20 150-14 220-6s120 2 170-8v40H0z" fill={palette.mint} />
    <Circle cx={318} cy={30} r={14} fill={palette.yellow} />
    <Person x={140} y={118} scale={1.3} coat={palette.deepGreen} hair={palette.hair} />
    <Person x={176} y={119} scale={0.75} coat={palette.yellow} hair={palette.hair} />
    <Person x={208} y={119} scale={0.9} coat={palette.red} hair={palette.darkGrey} />
    <Person x={246} y={118} scale={1.22} coat={palette.lightGreen} hair={palette.grey} />
  </IllustrationFrame>
);

/** Two friends, and room for more. */
export const FamilyAndFriendsEmptyStateIllustration = ({ width }: IllustrationProps) => (
  <IllustrationFrame width={width} size={[180, 120]}>
    <Circle cx={90} cy={62} r={56} fill={palette.paleMint} />
    <Path d="M14 110h152" stroke={palette.grey} strokeWidth={2} strokeLinecap="round" />
    <Person x={60} y={108} scale={1.25} coat={palette.deepGreen} hair={palette.hair} />
    <Person x={96} y={108} scale={1.15} coat={palette.yellow} hair={palette.darkGrey} />
    <Circle
      cx={134}
      cy={66}
      r={15}
      fill={palette.white}
      stroke={palette.green}
      strokeWidth={2.5}
      strokeDasharray="5 4"
    />
    <Path d="M134 59v14M127 66h14" stroke={palette.green} strokeWidth={3} strokeLinecap="round" />
  </IllustrationFrame>
);
