import { createStyleHelpers } from '../createStyleHelpers';

export type LinkVariant = 'primary' | 'secondary' | 'tertiary';

interface LinkState {
  variant?: LinkVariant | undefined;
  isPressed: boolean;
}

const { createStyleConfig, createGetStyles } = createStyleHelpers<LinkState, 'container' | 'text'>();

const getBaseStyles = createStyleConfig(() => ({
  container: {
    borderRadius: 'xs',
    alignItems: 'center',
    padding: 1,
    marginLeft: '-1',
    flexDirection: 'row',
    alignSelf: 'flex-start',
  },
  text: { textDecorationLine: 'underline', textDecorationStyle: 'solid' },
}));

const getVariantStyles = createStyleConfig(({ variant, isPressed }) => {
  if (variant === 'tertiary') {
    return { container: { backgroundColor: isPressed ? 'whiteAlpha.400' : 'darkTeal' }, text: { color: 'white' } };
  }
  if (!variant) return undefined;
  return {
    container: { backgroundColor: isPressed ? 'mint' : 'transparent' },
    text: { color: variant === 'primary' ? 'pine' : 'darkGrey' },
  };
});

export const getLinkStyles = createGetStyles(getBaseStyles, getVariantStyles);
