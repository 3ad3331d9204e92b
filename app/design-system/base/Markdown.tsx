import MarkdownIt from 'markdown-it';
import type { ReactNode } from 'react';
import MarkdownDisplay, { type ASTNode, type RenderRules } from 'react-native-markdown-display';
import { isAndroid, isIos } from '../../core/device/device';
import { Box } from '../Box';
import { useTheme } from '../OrbelProvider';
import { Text } from '../Text';
import type { TextVariant } from '../theme';

interface MarkdownProps {
  children: string;
  textVariant: TextVariant;
  /** Whether straight quotes and double hyphens become typographic ones. */
  hasTypography: boolean;
  /** Draws one piece of a link. */
  renderLink: (href: string, text: string, key: string) => ReactNode;
}

// The parser refuses addresses that would run a script or open a file. An indented line is a paragraph, not code.
const plain = new MarkdownIt().disable('code');
const typographic = new MarkdownIt({ typographer: true, quotes: '“”‘’' }).disable('code');

const isInHeading = (parents: ASTNode[]) => parents.some(({ type }) => type.startsWith('heading'));
const getText = (node: ASTNode): string => node.content || node.children.map(getText).join('');

/** Draws CommonMark with the design system's texts. */
export function Markdown({ children, textVariant, hasTypography, renderLink }: MarkdownProps) {
  const { colors, textVariants } = useTheme();
  const rules: RenderRules = {
    body: (node, pieces) => <Box key={node.key}>{pieces}</Box>,
    paragraph: (node, pieces) => <Box key={node.key}>{pieces}</Box>,
    text: (node, _pieces, parents) => (
      <Text key={node.key} variant={textVariant} fontWeight={isInHeading(parents) ? 'bold' : undefined}>
        {node.content}
      </Text>
    ),
    strong: (node, pieces) => (
      <Text key={node.key} variant={textVariant} fontWeight="bold">
        {pieces}
      </Text>
    ),
    em: (node, pieces) => (
      <Text key={node.key} variant={textVariant} fontStyle="italic">
        {pieces}
      </Text>
    ),
    link: (node) => node.children.map((piece) => renderLink(node.attributes.href, getText(piece), piece.key)),
  };
  const bullet = isIos() ? { fontSize: 50, lineHeight: 36 } : { fontSize: 30, lineHeight: 29 };
  const isInBrowser = !isIos() && !isAndroid(); // which sets the bullet too low
  const heading = { marginTop: 6 };
  const style = {
    heading1: heading,
    heading2: heading,
    heading3: heading,
    bullet_list_icon: { ...bullet, color: colors.black, marginRight: 6, marginBottom: -20, top: isInBrowser ? -4 : 0 },
    list_item: { marginTop: 4, marginLeft: -6 },
    ordered_list_icon: { ...textVariants[textVariant], color: colors.darkGrey },
    blockquote: {
      backgroundColor: 'transparent',
      borderColor: colors['blackAlpha.200'],
      marginLeft: 0,
      paddingLeft: 9,
    },
    code_inline: { backgroundColor: colors['blackAlpha.100'], borderWidth: 0, padding: 0 },
  };
  return (
    <MarkdownDisplay rules={rules} style={style} markdownit={(hasTypography ? typographic : plain) as never}>
      {children}
    </MarkdownDisplay>
  );
}
