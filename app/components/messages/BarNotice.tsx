import type { ReactNode } from 'react';
import { Box } from '../../design-system/Box';
import { StaticAlert } from '../../design-system/StaticAlert';
import { Column } from '../layout/Column';

/** Stands over the bar with the button that it is about, as wide as that. */
export const BarNotice = ({ children }: { children: ReactNode }) => (
  <Box backgroundColor="yellow.100">
    <Column>
      <StaticAlert variant="warning" borderRadius="none" accessibilityLiveRegion="polite">
        {children}
      </StaticAlert>
    </Column>
  </Box>
);
