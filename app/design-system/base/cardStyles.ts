import { createStyleHelpers } from '../createStyleHelpers';
import { getBoxShadow } from './getBoxShadow';

interface CardState {
  variant?: 'floating' | 'base' | 'accent' | undefined;
  isPressed: boolean;
  isDisabled: boolean;
  isSelected?: boolean;
}

const { createStyleConfig, createGetStyles } = createStyleHelpers<CardState, 'container'>();

const LOOKS = {
  floating: { ground: 'white', border: 'silver', isRaised: true },
  base: { ground: 'white', border: 'osloGrey', isRaised: false },
  accent: { ground: 'coralGreen', border: 'greenHaze', isRaised: true },
} as const;

const getVariantStyles = createStyleConfig(({ variant, isPressed, isDisabled }) => {
  const look = variant && LOOKS[variant];
  if (!look) return undefined;
  return {
    container: {
      backgroundColor: isPressed ? 'mint' : look.ground,
      borderColor: look.border,
      ...(look.isRaised && getBoxShadow(isPressed || isDisabled ? 'none' : 'sm')),
    },
  };
});

const getDisabledStyles = createStyleConfig(({ isDisabled }) =>
  isDisabled ? { container: { backgroundColor: 'blackAlpha.100', borderColor: 'blackAlpha.200' } } : undefined,
);

const getSelectedStyles = createStyleConfig(({ isSelected }) =>
  isSelected ? { container: { backgroundColor: 'mint', borderColor: 'greenHaze', shadowOpacity: 0 } } : undefined,
);

export const getCardStyles = createGetStyles(getVariantStyles, getDisabledStyles, getSelectedStyles);
