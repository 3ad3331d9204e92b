import { cloneElement } from 'react';
import type { AccessibilityRole } from 'react-native';
import { Box, type BoxProps } from './Box';
import type { IconElement } from './Button';
import { createStyleHelpers } from './createStyleHelpers';
import { Text } from './Text';

const COLORS = {
  yellow: { ground: 'banana', border: 'darkGrey', text: 'darkGrey' },
  'light-yellow': { ground: 'blonde', border: 'golden', text: 'darkGrey' },
  red: { ground: 'lightRed', border: 'brightRed', text: 'darkGrey' },
  'light-green': { ground: 'seaMist', border: 'darkTeal', text: 'darkTeal' },
  'dark-green': { ground: 'celadon', border: 'blueGreen', text: 'white' },
  orange: { ground: 'champagne', border: 'pumpkin', text: 'darkGrey' },
  'light-blue': { ground: 'lightBlue', border: 'ocean', text: 'darkBlue' },
  'dark-blue': { ground: 'darkBlue', border: 'sky', text: 'white' },
  white: { ground: 'white', border: 'silver', text: 'darkGrey' },
  grey: { ground: 'platinum', border: 'darkGrey', text: 'darkGrey' },
} as const;

export type BadgeColorScheme = keyof typeof COLORS;

interface BadgeProps extends Omit<BoxProps, 'accessibilityRole' | 'children'> {
  children?: string | undefined;
  colorScheme?: BadgeColorScheme | undefined;
  variant?: 'solid' | 'outline';
  size?: 'sm' | 'md';
  icon?: IconElement | undefined;
  accessibilityRole?: AccessibilityRole;
}

type BadgeState = Pick<BadgeProps, 'colorScheme' | 'variant' | 'icon'>;

const getColors = (colorScheme?: BadgeColorScheme) => (colorScheme && COLORS[colorScheme]) || COLORS.grey;

const { createStyleConfig, createGetStyles } = createStyleHelpers<BadgeState, 'container'>();
const getStyles = createGetStyles(
  createStyleConfig(({ variant }) => ({ container: { borderWidth: variant === 'outline' ? 1 : 0 } })),
  createStyleConfig(({ colorScheme }) => {
    const { ground, border } = getColors(colorScheme);
    return { container: { backgroundColor: ground, borderColor: border } };
  }),
  createStyleConfig(({ icon }) => ({
    container: icon ? { paddingLeft: 1, paddingRight: 2 } : { paddingHorizontal: 2 },
  })),
);

/** A pill with a short text. */
export function Badge({
  children,
  colorScheme,
  variant = 'solid',
  size = 'sm',
  icon,
  accessibilityRole,
  ...props
}: BadgeProps) {
  const { text: color } = getColors(colorScheme);
  return (
    <Box
      flexDirection="row"
      borderStyle="solid"
      borderRadius="xl"
      minHeight={size === 'sm' ? 24 : 30}
      alignSelf="center"
      alignItems="center"
      justifyContent="center"
      {...getStyles({ variant, colorScheme, icon }).container}
      {...props}
    >
      {icon && <Box paddingRight={0.5}>{cloneElement(icon, { color })}</Box>}
      <Text
        variant={size === 'sm' ? 'xs' : 'sm'}
        flexShrink={1}
        fontWeight="bold"
        color={color}
        accessibilityRole={accessibilityRole}
      >
        {children}
      </Text>
    </Box>
  );
}
