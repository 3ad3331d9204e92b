import type { ReactNode } from 'react';
import { Box } from '../../../design-system/Box';
import { FieldWithError } from '../../../design-system/FieldWithError';
import { Text } from '../../../design-system/Text';

interface ContactFieldProps {
  heading: string;
  /** Stands beside the heading. */
  button?: ReactNode;
  description?: string;
  /** What is wrong with the entry. */
  error?: string | undefined;
  children: ReactNode;
}

/** One group of the contact step. */
export const ContactField = ({ heading, button, description, error, children }: ContactFieldProps) => (
  <Box marginBottom={4}>
    <Box flexDirection="row" alignItems="center" gap={1}>
      <Text variant="md" fontWeight="bold" flexShrink={1} accessibilityRole="header">
        {heading}
      </Text>
      {button}
    </Box>
    {description && (
      <Text variant="sm" marginTop={0.5}>
        {description}
      </Text>
    )}
    <FieldWithError error={error} errorProps={{ color: 'red.600', marginTop: 1 }}>
      <Box marginTop={1.5}>{children}</Box>
    </FieldWithError>
  </Box>
);
