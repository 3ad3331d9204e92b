import { theme } from './theme';

/** Raw values for code that needs a value rather than a theme name. */
export const tokens = {
  color: { alias: { darkGrey: theme.colors.darkGrey } },
  spacing: theme.spacing,
} as const;
