import { Circle, Path, Rect } from 'react-native-svg';
import { IllustrationFrame, type IllustrationProps, palette } from '../places/illustrations/IllustrationFrame';

export const ThumbsUpIllustration = ({ width }: IllustrationProps) => (
  <IllustrationFrame width={width} size={[140, 120]}>
    <Circle cx={70} cy={62} r={56} fill={palette.paleMint} />
    <Rect x={20} y={66} width={24} height={44} rx={4} fill={palette.deepGreen} />
    <Circle cx={32} cy={100} r={3} fill={palette.yellow} />
    <Path
      d="M48 70c9-5 15-17 18-33 1-7 5-11 10-11 7 0 10 6 10 13 0 8-3 15-5 21h25c6 0 10 4 10 9 0 4-2 7-5 8 3 2 4 5 4 8 0 4-3 7-6 8 2 2 3 4 3 7 0 4-3 7-7 8 1 1 1 3 1 4 0 4-3 7-8 7H70c-9 0-16-3-22-6z"
      fill={palette.skin}
    />
    <Path
      d="M92 77h20M92 93h17M91 108h13"
      stroke={palette.hair}
      strokeWidth={1.6}
      strokeLinecap="round"
      opacity={0.5}
    />
  </IllustrationFrame>
);
