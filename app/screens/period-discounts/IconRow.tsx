import type { ReactNode } from 'react';
import { Box } from '../../design-system/Box';
import { Text } from '../../design-system/Text';

export const ICON_COLUMN = 18;

/** One thing to know about a discount or a ticket that it is used for. */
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
