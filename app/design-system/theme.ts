import type { TextStyle, ViewStyle } from 'react-native';

/** The design system's colours. Names are flat: "blackAlpha.200" is one key. */
const colors = {
  banana: '#FBE675',
  bisque: '#FFCD99',
  black: '#000000',
  blonde: '#FEF9DD',
  blueGreen: '#00574F',
  brightRed: '#ED0000',
  burntYellow: '#A75A0A',
  celadon: '#2F7D72',
  champagne: '#FCEC98',
  cloudy: '#F5F5F5',
  coralGreen: '#45BAA4',
  cornsilk: '#FFF4CC',
  darkBlue: '#003A70',
  darkGrey: '#2B2B2C',
  darkTeal: '#00332E',
  dimGrey: '#606568',
  golden: '#F1C400',
  greenHaze: '#00574F',
  icyBlue: '#EDF1F7',
  lightBlue: '#DCE4EF',
  lightGrey: '#EBEBEC',
  lightRed: '#FBCCCC',
  mint: '#B2DFD7',
  night: '#003732',
  ocean: '#325D93',
  opal: '#66BFAF',
  osloGrey: '#888B8E',
  pine: '#00685E',
  pink: '#F9DCE4',
  platinum: '#D7D8D9',
  primaryGreen: '#00866E',
  primrose: '#FDF3BA',
  pumpkin: '#FF8200',
  salmon: '#F58C82',
  seaMist: '#CCEAE4',
  silver: '#E3E4E5',
  sky: '#A7BCD6',
  steel: '#AFB2B3',
  sunshine: '#FAE053',
  transparent: 'rgba(0,0,0,0)',
  white: '#FFFFFF',
  wood: '#7A4B1E',

  'green.50': '#E5F4F1',
  'green.100': '#CCEAE4',
  'blue.50': '#EDF1F7',
  'blue.100': '#DCE4EF',
  'red.50': '#FDE6E6',
  'red.100': '#FBCCCC',
  'red.600': '#B80000',
  'yellow.50': '#FEF9DD',
  'yellow.100': '#FDF3BA',
  'yellow.300': '#FBE675',
  'yellow.400': '#FAE053',
  'grey.50': '#F5F5F5',
  'grey.100': '#EBEBEC',
  'teal.400': '#33867E',
  'teal.500': '#00685E',

  'blackAlpha.100': 'rgba(0,0,0,0.06)',
  'blackAlpha.200': 'rgba(0,0,0,0.12)',
  'blackAlpha.300': 'rgba(0,0,0,0.3)',
  'blackAlpha.400': 'rgba(0,0,0,0.45)',
  'blackAlpha.600': 'rgba(0,0,0,0.6)',
  'whiteAlpha.200': 'rgba(255,255,255,0.12)',
  'whiteAlpha.300': 'rgba(255,255,255,0.3)',
  'whiteAlpha.400': 'rgba(255,255,255,0.45)',
  'whiteAlpha.500': 'rgba(255,255,255,0.6)',

  'linjetag.lokaltog': '#007A64',
  'linjetag.regiontog': '#00699E',
  'linjetag.regionEkspress': '#6B3FA0',
  'linjetag.fjerntog': '#A3266E',
  'linjetag.flytog': '#8A5A00',
  'linjetag.tavoBuss': '#00453E',
  'linjetag.lokalbuss': '#B3261E',
  'linjetag.ferge': '#003A70',
  'linjetag.tbane': '#B34700',
  'linjetag.trikk': '#2E7D32',
  'linjetag.altTransport': '#FAE053',
  // Backgrounds of tags, light enough to make the line's colour in the icon's square stand out.
  'linjetag.lokaltogLight': '#CFE9E2',
  'linjetag.regiontogLight': '#CFE2EC',
  'linjetag.regionEkspressLight': '#E2DAED',
  'linjetag.fjerntogLight': '#EED6E3',
  'linjetag.flytogLight': '#EBE0CC',
  'linjetag.tavoBussLight': '#CFDEDC',
  'linjetag.lokalbussLight': '#F3D6D4',
  'linjetag.fergeLight': '#CFDAE5',
  'linjetag.tbaneLight': '#FBE0D0',
  'linjetag.trikkLight': '#D5E7D6',
  'linjetag.altTransportLight': '#FDF3BA',
} as const;

/** Steps of 6 dp: step 3 is 18 dp. */
const spacing = {
  0: 0,
  0.5: 3,
  1: 6,
  1.5: 9,
  2: 12,
  3: 18,
  4: 24,
  5: 30,
  6: 36,
  7: 42,
  8: 48,
  9: 54,
  10: 60,
  11: 66,
  12: 72,
  '-0.5': -3,
  '-1': -6,
  '-1.5': -9,
  '-2': -12,
  '-3': -18,
  '-5': -30,
  '-9': -54,
} as const;

const borderRadii = { none: 0, xs: 8, sm: 8, md: 12, lg: 18, xl: 30, '2xl': 36 } as const;

const textVariants = {
  xs: { fontFamily: 'TavoSans-Regular', fontSize: 14, lineHeight: 18 },
  sm: { fontFamily: 'TavoSans-Regular', fontSize: 16, lineHeight: 21 },
  md: { fontFamily: 'TavoSans-Regular', fontSize: 18, lineHeight: 24 },
  lg: { fontFamily: 'TavoSans-Regular', fontSize: 21, lineHeight: 30 },
  'xl-sans': { fontFamily: 'TavoSans-Regular', fontSize: 24, lineHeight: 30 },
  'xl-display': { fontFamily: 'TavoDisplay-Medium', fontSize: 24, lineHeight: 30 },
  '2xl': { fontFamily: 'TavoDisplay-Medium', fontSize: 32, lineHeight: 39 },
} as const satisfies Record<string, TextStyle>;

/** The values of one size belong together: elevation for Android, the others for iOS and browsers. */
const shadows = {
  elevation: { none: 0, sm: 2, lg: 8 },
  offset: { none: { width: 0, height: 0 }, sm: { width: 0, height: 1 }, lg: { width: 0, height: 4 } },
  opacity: { none: 0, sm: 0.16, lg: 0.2 },
  radius: { none: 0, sm: 3, lg: 12 },
} as const;

const strokes = { sm: 1, md: 2 } as const;

const zIndices = { hide: -1, base: 0, docked: 10, sticky: 100, banner: 200, overlay: 300, popover: 400 } as const;

type BoxStyle = Readonly<ViewStyle>;
export type ExpandableVariant = 'card' | 'list' | 'outline';
export type ExpandableSize = 'sm' | 'md';
export type ToastVariant = 'success' | 'info' | 'error';

const expandableVariant: Record<ExpandableVariant, BoxStyle> = {
  card: {
    backgroundColor: colors.white,
    borderRadius: borderRadii.md,
    borderWidth: strokes.sm,
    borderColor: colors.silver,
    overflow: 'hidden',
  },
  list: { borderBottomWidth: strokes.sm, borderColor: colors['blackAlpha.200'] },
  outline: { borderRadius: borderRadii.md, borderWidth: strokes.sm, borderColor: colors.osloGrey, overflow: 'hidden' },
};

/** Minimum height of the header row, so that it is easy to press. */
const expandableSizes: Record<ExpandableSize, BoxStyle> = { sm: { minHeight: 42 }, md: { minHeight: 54 } };

const getExpandableVariantPressedState = (variant: ExpandableVariant | undefined, _isExpanded: boolean): BoxStyle => ({
  backgroundColor: variant === 'list' ? colors['blackAlpha.100'] : colors.mint,
});

const getButtonStyle = (size: ExpandableSize): BoxStyle =>
  size === 'md'
    ? { minHeight: 54, paddingVertical: spacing[2], paddingHorizontal: spacing[3] }
    : { minHeight: 42, paddingVertical: spacing[1], paddingHorizontal: spacing[2] };

const getContentStyle = (size: ExpandableSize): BoxStyle =>
  size === 'md'
    ? { paddingHorizontal: spacing[3], paddingBottom: spacing[3] }
    : { paddingHorizontal: spacing[2], paddingBottom: spacing[2] };

const toast: BoxStyle = { borderRadius: borderRadii.sm, borderWidth: strokes.sm, padding: spacing[2] };
const toastVariants: Record<ToastVariant, BoxStyle> = {
  success: { ...toast, backgroundColor: colors['green.100'], borderColor: colors.coralGreen },
  info: { ...toast, backgroundColor: colors['blue.100'], borderColor: colors.sky },
  error: { ...toast, backgroundColor: colors['red.100'], borderColor: colors.salmon },
};

export const theme = {
  colors,
  spacing,
  borderRadii,
  textVariants,
  shadows,
  strokes,
  zIndices,
  expandableVariant,
  expandableSizes,
  toastVariants,
  getExpandableVariantPressedState,
  getButtonStyle,
  getContentStyle,
} as const;

/** Plain values, for code that can't use theme names. */
export const tokens = { color: { alias: { darkGrey: colors.darkGrey } }, spacing } as const;

export type Theme = typeof theme;
export type ColorName = keyof Theme['colors'];
export type SpacingStep = keyof Theme['spacing'];
export type TextVariant = keyof Theme['textVariants'];
