import { type Theme, theme } from '../theme';

/** The four shadow properties of one size, to be spread on a box. */
export const getBoxShadow = (size: keyof Theme['shadows']['elevation']) => ({
  shadowColor: 'black' as const,
  elevation: theme.shadows.elevation[size],
  shadowOffset: theme.shadows.offset[size],
  shadowOpacity: theme.shadows.opacity[size],
  shadowRadius: theme.shadows.radius[size],
});
