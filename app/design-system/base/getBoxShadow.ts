import { type Theme, theme } from '../theme';

/** The four shadow properties for a size, to spread on a `Box`. */
export const getBoxShadow = (size: keyof Theme['shadows']['elevation']) => ({
  shadowColor: 'black' as const,
  elevation: theme.shadows.elevation[size],
  shadowOffset: theme.shadows.offset[size],
  shadowOpacity: theme.shadows.opacity[size],
  shadowRadius: theme.shadows.radius[size],
});
