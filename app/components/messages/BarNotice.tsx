import type { ReactNode } from 'react';
import { Box } from '../../design-system/Box';
import { alertColors } from '../../design-system/base/alertVariants';
import { StaticAlert } from '../../design-system/StaticAlert';
import { Column } from '../layout/Column';

/** A notice at full width above the bar with the button that it is about. */
export const BarNotice = ({ children }: { children: ReactNode }) => (
  <Box backgroundColor={alertColors.warning.ground}>
    <Column>
      <StaticAlert variant="warning" borderRadius="none" accessibilityLiveRegion="polite">
        {children}
      </StaticAlert>
    </Column>
  </Box>
);
