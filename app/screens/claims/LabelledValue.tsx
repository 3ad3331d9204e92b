import { Box } from '../../design-system/Box';
import { Text } from '../../design-system/Text';

/** One of the traveller's answers with its label. */
export const LabelledValue = ({ label, children = '' }: { label: string; children?: string | undefined }) => (
  <Box gap={0.5}>
    <Text variant="sm" fontWeight="bold">
      {label}
    </Text>
    <Text variant="sm">{children}</Text>
  </Box>
);
