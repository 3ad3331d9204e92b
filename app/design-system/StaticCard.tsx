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
  /** On the two dark ones the caller chooses light text. */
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
