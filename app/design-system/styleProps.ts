import type { TextStyle } from 'react-native';
import { useTheme } from './OrbelProvider';
import type { Theme } from './theme';

const NAMED = {
  colors: [
    'backgroundColor',
    'color',
    'borderColor',
    'borderTopColor',
    'borderBottomColor',
    'borderLeftColor',
    'borderRightColor',
    'shadowColor',
  ],
  spacing: [
    'margin',
    'marginTop',
    'marginBottom',
    'marginLeft',
    'marginRight',
    'marginHorizontal',
    'marginVertical',
    'padding',
    'paddingTop',
    'paddingBottom',
    'paddingLeft',
    'paddingRight',
    'paddingHorizontal',
    'paddingVertical',
    'gap',
  ],
  borderRadii: [
    'borderRadius',
    'borderTopLeftRadius',
    'borderTopRightRadius',
    'borderBottomLeftRadius',
    'borderBottomRightRadius',
  ],
  zIndices: ['zIndex'],
} as const;

const SHORT = {
  m: 'margin',
  mt: 'marginTop',
  mb: 'marginBottom',
  ml: 'marginLeft',
  mr: 'marginRight',
  mx: 'marginHorizontal',
  my: 'marginVertical',
  p: 'padding',
  pt: 'paddingTop',
  pb: 'paddingBottom',
  pl: 'paddingLeft',
  pr: 'paddingRight',
  px: 'paddingHorizontal',
  py: 'paddingVertical',
} as const;

export const MARGINS_AND_PADDINGS = Object.entries(SHORT).flat();

const PLAIN = [
  'width',
  'height',
  'minWidth',
  'maxWidth',
  'minHeight',
  'maxHeight',
  'overflow',
  'alignItems',
  'alignSelf',
  'alignContent',
  'justifyContent',
  'flex',
  'flexBasis',
  'flexDirection',
  'flexGrow',
  'flexShrink',
  'flexWrap',
  'position',
  'top',
  'right',
  'bottom',
  'left',
  'borderWidth',
  'borderTopWidth',
  'borderBottomWidth',
  'borderLeftWidth',
  'borderRightWidth',
  'borderStyle',
  'shadowOpacity',
  'shadowOffset',
  'shadowRadius',
  'elevation',
  'opacity',
  'fontFamily',
  'fontSize',
  'fontStyle',
  'fontWeight',
  'letterSpacing',
  'lineHeight',
  'textAlign',
  'textDecorationLine',
  'textDecorationStyle',
  'textTransform',
] as const;

type Named = typeof NAMED;
type NamedProps<Table extends keyof Named> = { [Name in Named[Table][number]]?: keyof Theme[Table] | undefined };

export type StyleProps = NamedProps<'colors'> &
  NamedProps<'spacing'> &
  NamedProps<'borderRadii'> &
  NamedProps<'zIndices'> & { [Name in keyof typeof SHORT]?: keyof Theme['spacing'] | undefined } & {
    [Name in (typeof PLAIN)[number]]?: TextStyle[Name] | undefined;
  };

/** Maps each prop to the platform's style name and, if it accepts theme names, the table to look them up in. */
const RULES = new Map<string, readonly [styleName: string, table?: keyof Named]>(PLAIN.map((name) => [name, [name]]));
for (const table of Object.keys(NAMED) as (keyof Named)[]) {
  for (const name of NAMED[table]) RULES.set(name, [name, table]);
}
for (const [short, name] of Object.entries(SHORT)) RULES.set(short, [name, 'spacing']);

/** Called for every unknown theme name. Start-up makes it log a warning. */
export const unknownThemeName: { report: (table: string, name: string) => void } = { report: () => {} };

/** Splits props into a platform style, with theme names resolved, and all others. */
export function splitStyleProps(theme: Theme, props: object): [style: TextStyle, rest: Record<string, unknown>] {
  const style: Record<string, unknown> = {};
  const rest: Record<string, unknown> = {};
  for (const [key, value] of Object.entries(props)) {
    const rule = RULES.get(key);
    if (!rule) {
      rest[key] = value;
    } else if (value === undefined || value === null) {
      // Undefined props don't override earlier ones.
    } else if (!rule[1] || typeof value === 'object') {
      style[rule[0]] = value; // a plain or an animated value
    } else {
      const found = (theme[rule[1]] as Record<string, unknown>)[value as string];
      if (found === undefined) unknownThemeName.report(rule[1], String(value));
      else style[rule[0]] = found;
    }
  }
  return [style, rest];
}

/** Converts style props to a platform style, for components that aren't a `Box` or `Text`. */
export function useRestyleValues(props: StyleProps): TextStyle {
  return splitStyleProps(useTheme(), props)[0];
}
