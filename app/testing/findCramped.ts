import type { screen } from '@testing-library/react-native';
import type { ScaledSize, TextStyle } from 'react-native';
import { loadYoga, type Node } from 'yoga-layout/load';

type Drawn = typeof screen.container;

interface Shown {
  node: Node;
  drawn: Drawn;
  /** Anything narrower or lower than this doesn't fit. */
  least: number;
}

/** Styles whose value is a word, with the name of the matching constants in Yoga. */
const GROUPS: Record<string, string> = {
  alignContent: 'ALIGN',
  alignItems: 'ALIGN',
  alignSelf: 'ALIGN',
  display: 'DISPLAY',
  flexDirection: 'FLEX_DIRECTION',
  flexWrap: 'WRAP',
  justifyContent: 'JUSTIFY',
  overflow: 'OVERFLOW',
  position: 'POSITION_TYPE',
};
const SIZE = /^(width|height|(min|max)(Width|Height)|flex(Grow|Shrink|Basis)?|aspectRatio)$/;
const GAP = /^(row|column)?gap$/i;
const EDGE = /^(margin|padding|border(?=.*Width$))?(top|bottom|left|right|start|end|horizontal|vertical)?(Width)?$/i;

/** Lays out with Yoga, as phones do: browsers follow other rules. */
export async function loadFindCramped() {
  const yoga = await loadYoga();
  const config = yoga.Config.create();
  config.setErrata(yoga.ERRATA_ALL); // the same setting as in React Native

  const toConstant = (group: string, word = 'all') =>
    (yoga as unknown as Record<string, number>)[`${group}_${word.replace('-', '_').toUpperCase()}`];

  function setStyle(node: Node, style: object): void {
    const set = (property: string, ...values: unknown[]) => {
      const setters = node as unknown as Record<string, (...values: unknown[]) => void>;
      setters[`set${property.charAt(0).toUpperCase()}${property.slice(1)}`]?.(...values);
    };
    for (const [name, value] of Object.entries(style)) {
      if (typeof value !== 'number' && typeof value !== 'string') continue;
      const [gap, edge, group] = [GAP.exec(name), EDGE.exec(name), GROUPS[name]];
      if (group) set(name === 'position' ? 'positionType' : name, toConstant(group, String(value)));
      else if (SIZE.test(name)) set(name, value);
      else if (gap) set('gap', toConstant('GUTTER', gap[1]), value);
      else if (edge) set(edge[1] ?? 'position', toConstant('EDGE', edge[2]), value);
    }
  }

  /** Converts an element and its children to layout nodes. Adds texts and buttons, which need room, to `shown`. */
  function toNode(drawn: Drawn, window: ScaledSize, shown: Shown[], isAroundSeen = true, outerStyle = {}): Node {
    const { type, props, children } = drawn;
    const node = yoga.Node.create(config);
    const style = flatten(props.style);
    const isScroller = type === 'RCTScrollView';
    const flexDirection = props.horizontal ? 'row' : 'column';
    if (isScroller) setStyle(node, { flexGrow: 1, flexShrink: 1, flexDirection, overflow: 'scroll' });
    setStyle(node, { ...outerStyle, ...style });
    if (type === 'Modal') setStyle(node, { position: 'absolute', width: window.width, height: window.height });

    // Ignores texts for screen readers only, and those that only appear with a gesture.
    const isTiny = [style.width, style.height].some((size) => typeof size === 'number' && size <= 1);
    const isSeen = isAroundSeen && !isTiny && style.display !== 'none' && style.opacity !== 0;
    if (isSeen && props.onClick) shown.push({ node, drawn, least: 8 });
    if (type === 'Text' || type === 'TextInput') {
      const most = props.allowFontScaling === false ? 1 : props.maxFontSizeMultiplier || window.fontScale;
      const growth = Math.min(window.fontScale, most);
      const fontSize = (style.fontSize ?? 14) * growth;
      const lineHeight = style.lineHeight ? style.lineHeight * growth : fontSize * 1.3;
      const text = getText(drawn);
      measureText(node, text, fontSize, lineHeight, props.numberOfLines || Number.POSITIVE_INFINITY);
      if (isSeen && text.trim()) shown.push({ node, drawn, least: fontSize / 3 });
    } else if (!type.startsWith('RNSVG')) {
      const inner = children.filter((child) => typeof child !== 'string');
      inner.forEach((child, index) => {
        const isContent = isScroller && index === inner.length - 1;
        const contentStyle = isContent ? { flexDirection, ...flatten(props.contentContainerStyle) } : {};
        node.insertChild(toNode(child, window, shown, isSeen, contentStyle), index);
      });
    }
    return node;
  }

  /** The texts and buttons that don't fit, with their sizes. */
  return function findCramped(drawn: Drawn, window: ScaledSize): string[] {
    let cramped: Shown[] = [];
    const root = toNode(drawn, window, cramped);
    // The drawn part may belong to a scrolling page, so it only counts as cramped if it doesn't fit at unlimited height
    // either.
    for (const height of [window.height, undefined]) {
      if (!cramped.length) break;
      root.setHeight(height);
      root.calculateLayout(window.width, height);
      cramped = cramped.filter(
        ({ node, least }) => Math.min(node.getComputedWidth(), node.getComputedHeight()) < least,
      );
    }
    const found = cramped.map(({ node, drawn }) => {
      const name = getText(drawn) || drawn.props.accessibilityLabel;
      return `“${name}” (${node.getComputedWidth()} × ${node.getComputedHeight()})`;
    });
    root.freeRecursive();
    return found;
  };
}

const flatten = (style: unknown): TextStyle => Object.assign({}, ...[style].flat(Number.POSITIVE_INFINITY));

const getText = (drawn: Drawn | string): string =>
  typeof drawn === 'string' ? drawn : drawn.children.map(getText).join('');

/** Assumes that letters are half as wide as high, which is good enough to find texts that don't fit. */
function measureText(node: Node, text: string, fontSize: number, lineHeight: number, maxLines: number): void {
  const widths = text.split('\n').map(({ length }) => (length * fontSize) / 2);
  const widest = Math.max(...widths);
  node.setMeasureFunc((givenWidth, _, givenHeight) => {
    const width = Number.isNaN(givenWidth) ? widest : Math.min(widest, givenWidth);
    const lines = widths.reduce((sum, own) => sum + Math.max(1, Math.ceil(own / Math.max(width, 1))), 0);
    const height = Math.min(lines, maxLines) * lineHeight;
    return { width, height: Number.isNaN(givenHeight) ? height : Math.min(height, givenHeight) };
  });
}
