import type { ReactElement } from 'react';
import { Path, Rect, Text } from 'react-native-svg';
import { theme } from '../../design-system/theme';
import { OWN_OPERATORS } from './getOperatorLogo';
import { LogoFrame } from './LogoFrame';
import { TavoLogo } from './TavoLogo';

interface Wordmark {
  width: number;
  colour: string;
  /** The second line is for long names. */
  lines: [string, string?];
}

const vestfoldAndTelemark: Wordmark = { width: 100, colour: '#00558C', lines: ['Vestfold', 'og Telemark'] };
const ostfold: Wordmark = { width: 90, colour: '#00699E', lines: ['Østfold', 'kollektivtrafikk'] };

const wordmarks: Record<string, Wordmark> = {
  VOVAV: { width: 55, colour: '#D40000', lines: ['Vovav'] },
  KOLUMBUS: { width: 75, colour: '#1E7B34', lines: ['Kolumbus'] },
  SKYSS: { width: 73, colour: '#B93A14', lines: ['Skyss'] },
  BRAKAR: { width: 63, colour: '#6A2C70', lines: ['Brakar'] },
  GOAHEAD: { width: 84, colour: '#2F3E9E', lines: ['Go-Ahead'] },
  VESTFOLD_OG_TELEMARK: vestfoldAndTelemark,
  VESTFOLD_TELEMARK: vestfoldAndTelemark,
  VESTFOLD: { width: 84, colour: '#00558C', lines: ['Vestfold'] },
  FARTE: { width: 100, colour: '#1F7A66', lines: ['Farte'] },
  OSTFOLD: ostfold,
  OSTFOLD_KOLLEKTIVTRAFIKK: ostfold,
  SJ_NORD: { width: 55, colour: '#3B4A54', lines: ['SJ'] },
};

const HEIGHT = 24;
const TEXT_START = 9;

/** The largest size that fits the logo's width. */
const getFontSize = (name: string, width: number, most: number): number =>
  Math.min(most, (width - TEXT_START) / (name.length * 0.58));

const drawWordmark = ({ width, colour, lines: [first, second] }: Wordmark, scale: number) => (
  <LogoFrame size={[width, HEIGHT]} scale={scale}>
    <Rect y={2} width={4} height={20} rx={2} fill={colour} />
    <Text
      x={TEXT_START}
      y={second ? 11 : 18}
      fontSize={getFontSize(first, width, second ? 11 : 16)}
      fontWeight="bold"
      fontFamily="TavoSans-Regular"
      fill={colour}
    >
      {first}
    </Text>
    {second ? (
      <Text x={TEXT_START} y={22} fontSize={getFontSize(second, width, 10)} fontFamily="TavoSans-Regular" fill={colour}>
        {second}
      </Text>
    ) : null}
  </LogoFrame>
);

/** This logo ignores `scale`. */
const NorrtagLogo = () => (
  <LogoFrame size={[60, 20]}>
    <Path d="M2 18 14 2l12 16h-7l-5-7-5 7H2Z" fill="#1D4F91" />
    <Text x={28} y={15} fontSize={10} fontWeight="bold" fontFamily="TavoSans-Regular" fill="#1D4F91">
      Norrtåg
    </Text>
  </LogoFrame>
);

/** The logo with the company's name, for the top of a card; null for an operator without one. */
export function getOperatorFullHorizontalLogo(operatorId: string | undefined, scale = 1): ReactElement | null {
  if (operatorId === undefined) return null;
  if (operatorId === 'NORRTAG') return <NorrtagLogo />;
  if (operatorId === 'VARMLANDSTRAFIK') {
    return <TavoLogo size={HEIGHT * scale} style={{ marginLeft: theme.spacing['-1'] }} />;
  }
  if (OWN_OPERATORS.includes(operatorId)) return <TavoLogo size={HEIGHT * scale} />;
  const wordmark = Object.hasOwn(wordmarks, operatorId) ? wordmarks[operatorId] : undefined;
  return wordmark ? drawWordmark(wordmark, scale) : null;
}
