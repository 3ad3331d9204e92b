/*
 * Turns the state of a chip into theme-named styles for its two nested boxes and its text. Five
 * rules run in a fixed order, and a later one replaces single properties of those before it. So
 * the disabled colours win over the pressed ones, which win over those of the variant, while
 * corners and border widths stay as the first rule set them.
 */
import { getBoxShadow } from './base/getBoxShadow';
import { createStyleHelpers } from './createStyleHelpers';

export type ChipVariant = 'floating' | 'base' | 'accent';
export type ChipSize = 'xs' | 'sm' | 'md' | 'lg';

interface ChipState {
  variant?: ChipVariant | undefined;
  size: ChipSize;
  isPressed: boolean;
  isFilterChip: boolean;
  isDisabled: boolean;
  isChecked: boolean;
  /**
   * Together with `hasText` this decides on the gap between icon and text, which is needed just
   * when both are there.
   */
  hasIcon: boolean;
  hasText: boolean;
}

const { createStyleConfig, createGetStyles } = createStyleHelpers<
  ChipState,
  'container' | 'containerBorder' | 'text'
>();

// Both borders together are always 2 dp wide, so that nothing moves on a press.
const getShapeStyles = createStyleConfig(({ isPressed, isChecked, hasIcon, hasText }) => ({
  container: {
    borderWidth: isPressed ? 2 : 1,
    borderRadius: isChecked ? 'sm' : 'xl',
    alignItems: 'center',
    justifyContent: 'center',
  },
  containerBorder: {
    borderWidth: isPressed ? 0 : 1,
    borderColor: 'transparent',
    alignItems: 'center',
    justifyContent: 'center',
    flexDirection: 'row',
  },
  text: { color: 'darkTeal', marginLeft: hasIcon && hasText ? 2 : 0, textAlign: 'center' },
}));

/**
 * Margins are names from the theme's spacing scale, not dp: 2 becomes 12. Heights and font sizes
 * are plain numbers.
 */
const SIZES = {
  xs: { minHeight: 30, paddingHorizontal: 2, fontSize: 16, lineHeight: 21, marginRight: 1 },
  sm: { minHeight: 36, paddingHorizontal: 2, fontSize: 16, lineHeight: 21, marginRight: 1.5 },
  md: { minHeight: 42, paddingHorizontal: 3, fontSize: 18, lineHeight: 24, marginRight: 2 },
  lg: { minHeight: 54, paddingHorizontal: 3, fontSize: 18, lineHeight: 24, marginRight: 2 },
} as const;

const getSizeStyles = createStyleConfig(({ size, isFilterChip }) => {
  const { minHeight, paddingHorizontal, fontSize, lineHeight, marginRight } = SIZES[size];
  return {
    container: { minHeight, paddingHorizontal },
    text: { fontSize, lineHeight, marginRight: isFilterChip ? marginRight : 0 },
  };
});

const getVariantStyles = createStyleConfig(({ variant, isChecked, isPressed, isDisabled }) => {
  // Without a variant the chip has no ground of its own until it is pressed or disabled, and its
  // text stays dark teal.
  if (!variant) return undefined;
  // A missing border is drawn transparent instead of being removed, so the widths above still add
  // up.
  const hasBorder = variant !== 'accent' && !isPressed && !isChecked;
  const ground = variant === 'accent' ? 'coralGreen' : 'white';
  return {
    container: {
      backgroundColor: isChecked ? 'pine' : ground,
      borderColor: hasBorder ? 'silver' : 'transparent',
      ...(variant === 'floating' && !isDisabled && getBoxShadow('sm')),
    },
    text: { color: isChecked ? 'white' : 'night' },
  };
});

const getPressedStyles = createStyleConfig(({ isPressed, isChecked }) =>
  isPressed ? { container: { backgroundColor: isChecked ? 'greenHaze' : 'mint' } } : undefined,
);

const getDisabledStyles = createStyleConfig(({ isDisabled }) =>
  isDisabled
    ? {
        container: { backgroundColor: 'blackAlpha.100', borderColor: 'blackAlpha.200' },
        text: { color: 'blackAlpha.400' },
      }
    : undefined,
);

/**
 * The order matters: with the last two swapped, a chip that is both pressed and disabled would
 * look pressed.
 */
export const getStyles = createGetStyles(
  getShapeStyles,
  getSizeStyles,
  getVariantStyles,
  getPressedStyles,
  getDisabledStyles,
);

export const getChipTextVariant = (size: ChipSize) => (size === 'lg' ? 'xl-sans' : size);
