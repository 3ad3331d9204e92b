import type { ReactElement } from 'react';
import { Box } from '../../design-system/Box';
import { StaticCard } from '../../design-system/StaticCard';
import { Text } from '../../design-system/Text';

interface EmptyStateNudgeProps {
  illustration: ReactElement;
  heading?: string;
  text: string;
  button: ReactElement;
}

/** Replaces a section of the home screen that has nothing to show yet. */
export const EmptyStateNudge = ({ illustration, heading, text, button }: EmptyStateNudgeProps) => (
  <StaticCard colorScheme="white" padding={3}>
    <Box flexDirection="row" alignItems="baseline">
      {illustration}
      <Box flex={1}>
        {heading ? (
          <Text variant="sm" fontWeight="bold" accessibilityRole="header">
            {heading}
          </Text>
        ) : null}
        <Text variant="sm">{text}</Text>
      </Box>
    </Box>
    <Box marginTop={2}>{button}</Box>
  </StaticCard>
);
