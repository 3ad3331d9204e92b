import MarkdownIt, { type Token } from 'markdown-it';
import { Fragment, type ReactNode } from 'react';
import { Text as PlainText, View } from 'react-native';
import { isAndroid, isIos } from '../../core/device/device';
import { growText } from '../../platform/fontScale';
import { getSpeechLanguageProps } from '../../platform/pageLanguage';
import { Box } from '../Box';
import { useTheme } from '../OrbelProvider';
import { Text, type TextProps } from '../Text';
import type { TextVariant } from '../theme';

interface MarkdownProps {
  children: string;
  textVariant: TextVariant;
  /** Whether straight quotes and double hyphens become typographic ones. */
  hasTypography: boolean;
  /** Renders one piece of a link. `isAlone` means that the link is a paragraph of its own and not inside a text. */
  renderLink: (href: string, text: string, key: string, isAlone: boolean) => ReactNode;
}

interface Piece {
  token: Token;
  pieces: Piece[];
}

// The parser already rejects addresses that run scripts or open files. "code" is off so that indented lines are
// paragraphs.
const plain = new MarkdownIt().disable('code');
const typographic = new MarkdownIt({ typographer: true, quotes: '“”‘’' }).disable('code');

/** Turns the parser's flat list of tokens into a tree. */
function toTree(tokens: readonly Token[]): Piece[] {
  const top: Piece[] = [];
  const open = [top];
  for (const token of tokens) {
    if (token.nesting < 0) {
      open.pop();
      continue;
    }
    const piece = { token, pieces: toTree(token.children ?? []) };
    open.at(-1)?.push(piece);
    if (token.nesting > 0) open.push(piece.pieces);
  }
  return top;
}

const getText = ({ token, pieces }: Piece): string =>
  pieces.length > 0 ? pieces.map(getText).join('') : token.content;

/** The texts of a link's parts. A line break doesn't split them. */
function joinLines(pieces: readonly Piece[]): string[] {
  const texts: string[] = [];
  let isSameText = false;
  for (const piece of pieces) {
    if (isEmpty(piece)) continue;
    const isBreak = piece.token.type.endsWith('break');
    const text = isBreak ? ' ' : getText(piece);
    if (texts.length > 0 && (isBreak || isSameText)) texts.push(`${texts.pop()}${text}`);
    else texts.push(text);
    isSameText = isBreak;
  }
  return texts;
}

/** The parser puts empty texts around bold words. */
const isEmpty = ({ token }: Piece) => token.type === 'text' && !token.content;

const EMPHASES: Record<string, TextProps> = {
  strong_open: { fontWeight: 'bold' },
  em_open: { fontStyle: 'italic' },
  s_open: { textDecorationLine: 'line-through' },
};

/** Renders CommonMark with the design system's texts. */
export function Markdown({ children, textVariant, hasTypography, renderLink }: MarkdownProps) {
  const { colors, textVariants } = useTheme();

  const drawAll = (pieces: Piece[], isBold = false): ReactNode =>
    pieces.map((piece, index) => <Fragment key={String(index)}>{draw(piece, isBold)}</Fragment>);

  const drawLink = ({ token, pieces }: Piece, isAlone: boolean) =>
    joinLines(pieces).map((text, at) => renderLink(String(token.attrGet('href')), text, String(at), isAlone));

  function draw(piece: Piece, isBold: boolean): ReactNode {
    const { token, pieces } = piece;
    const emphasis = EMPHASES[token.type];
    if (emphasis) {
      return (
        <Text variant={textVariant} {...emphasis}>
          {drawAll(pieces, isBold)}
        </Text>
      );
    }
    switch (token.type) {
      case 'heading_open':
        return <View style={{ marginTop: 6 }}>{drawAll(pieces, true)}</View>;
      case 'inline': {
        const [first, ...others] = pieces.filter((one) => !isEmpty(one));
        if (first?.token.type === 'link_open' && others.length === 0) return drawLink(first, true);
        return <PlainText {...getSpeechLanguageProps()}>{drawAll(pieces, isBold)}</PlainText>;
      }
      case 'softbreak':
      case 'hardbreak':
        return '\n';
      case 'link_open':
        return drawLink(piece, false);
      case 'bullet_list_open':
      case 'ordered_list_open':
        return pieces.map((item, at) => drawItem(item, at, token));
      case 'blockquote_open':
        return <View style={[quote, { borderColor: colors['blackAlpha.200'] }]}>{drawAll(pieces)}</View>;
      case 'tr_open':
        return <View style={{ flexDirection: 'row', gap: 10 }}>{drawAll(pieces)}</View>;
      case 'th_open':
      case 'td_open':
        return <Box flex={1}>{drawAll(pieces)}</Box>;
      case 'hr':
        return <View style={{ height: 1, backgroundColor: colors.black }} />;
      case 'text':
      case 'code_inline':
      case 'fence':
      case 'image':
        return (
          <Text variant={textVariant} fontWeight={isBold ? 'bold' : undefined}>
            {token.content}
          </Text>
        );
      default:
        return <Box>{drawAll(pieces)}</Box>;
    }
  }

  function drawItem({ token, pieces }: Piece, at: number, list: Token): ReactNode {
    const number = Number(list.attrGet('start') ?? 1) + at;
    return (
      <View key={number} style={{ flexDirection: 'row', marginTop: 4, marginLeft: -6 }}>
        {list.type === 'bullet_list_open' ? (
          <PlainText accessible={false} style={growText([getBulletStyle(), { color: colors.black }])}>
            {isIos() ? '·' : '•'}
          </PlainText>
        ) : (
          <PlainText style={growText([textVariants[textVariant], { color: colors.darkGrey, marginHorizontal: 10 }])}>
            {number}
            {token.markup}
          </PlainText>
        )}
        <View style={{ flex: 1 }}>{drawAll(pieces)}</View>
      </View>
    );
  }

  return <Box>{drawAll(toTree((hasTypography ? typographic : plain).parse(children, {})))}</Box>;
}

const quote = { borderLeftWidth: 4, paddingLeft: 9, paddingRight: 5 };

function getBulletStyle() {
  const size = isIos() ? { fontSize: 50, lineHeight: 36 } : { fontSize: 30, lineHeight: 29 };
  const isInBrowser = !isIos() && !isAndroid(); // where the bullet is too low
  return { ...size, marginLeft: 10, marginRight: 6, marginBottom: -20, top: isInBrowser ? -4 : 0 };
}
