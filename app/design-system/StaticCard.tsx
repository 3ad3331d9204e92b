import { BaseCard } from './BaseCard';
import { Box, type BoxProps } from './Box';

const COLORS = {
  white: 'white',
  grey: 'lightGrey',
  green: 'seaMist',
  darkGreen: 'pine',
  orange: 'champagne',
  red: 'lightRed',
  yellow: 'blonde',
  darkYellow: 'banana',
  blue: 'lightBlue',
  darkBlue: 'darkBlue',
} as const;

interface StaticCardProps extends BoxProps {
  /** The two dark ones need light text, which the caller sets. */
  colorScheme?: keyof typeof COLORS;
}

export function StaticCard({ colorScheme, accessibilityLabel, ...props }: StaticCardProps) {
  const color = colorScheme && COLORS[colorScheme];
  return (
    <Box accessibilityLabel={accessibilityLabel}>
      <BaseCard backgroundColor={color} borderColor={color} {...props} />
    </Box>
  );
}
