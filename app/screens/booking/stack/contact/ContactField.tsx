import type { ReactNode } from 'react';
import { Box } from '../../../../design-system/Box';
import { Text } from '../../../../design-system/Text';

interface ContactFieldProps {
  heading: string;
  description?: string;
  /** What is wrong with the entry. */
  error?: string | undefined;
  children: ReactNode;
}

/** One group of the contact step. */
export const ContactField = ({ heading, description, error, children }: ContactFieldProps) => (
  <Box marginBottom={4}>
    <Text variant="md" fontWeight="bold" accessibilityRole="header">
      {heading}
    </Text>
    {description && (
      <Text variant="sm" marginTop={0.5}>
        {description}
      </Text>
    )}
    <Box marginTop={1.5}>{children}</Box>
    <Box accessibilityLiveRegion="polite">
      {error && (
        <Text variant="sm" color="red.600" marginTop={1}>
          {error}
        </Text>
      )}
    </Box>
  </Box>
);
