import type { ReactNode } from 'react';
import { Box } from '../../design-system/Box';
import { IconButton } from '../../design-system/IconButton';
import { InformationOutline24Icon } from '../../design-system/icons';
import { Text } from '../../design-system/Text';

interface ContactFieldProps {
  heading: string;
  description?: string;
  /** If given, a button next to the heading explains why the data is needed. */
  onShowInfo?: (() => void) | undefined;
  infoLabel?: string;
  children: ReactNode;
}

/** One group of fields in a contact step. */
export const ContactField = ({ heading, description, onShowInfo, infoLabel, children }: ContactFieldProps) => (
  <Box marginBottom={4}>
    <Box flexDirection="row" alignItems="center" gap={1}>
      <Text variant="md" fontWeight="bold" flexShrink={1} accessibilityRole="header">
        {heading}
      </Text>
      {onShowInfo ? (
        <IconButton
          variant="ghost"
          size="xs"
          icon={<InformationOutline24Icon />}
          accessibilityLabel={infoLabel}
          onPress={onShowInfo}
        />
      ) : null}
    </Box>
    {description ? (
      <Text variant="sm" marginTop={0.5}>
        {description}
      </Text>
    ) : null}
    <Box marginTop={1.5} gap={1.5}>
      {children}
    </Box>
  </Box>
);
