import type { ReactNode } from 'react';
import { Box } from '../../design-system/Box';
import { Text } from '../../design-system/Text';

export const ICON_COLUMN = 18;

/** A line with an icon and one fact about a discount or ticket. */
export const IconRow = ({ icon, children }: { icon: ReactNode; children: string }) => (
  <Box flexDirection="row" alignItems="center" gap={2}>
    <Box width={ICON_COLUMN} alignItems="center">
      {icon}
    </Box>
    <Text variant="sm" flexShrink={1}>
      {children}
    </Text>
  </Box>
);
