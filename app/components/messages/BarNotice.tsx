import type { ReactNode } from 'react';
import { Box } from '../../design-system/Box';
import { alertColors } from '../../design-system/base/alertVariants';
import { StaticAlert } from '../../design-system/StaticAlert';
import { Column } from '../layout/Column';

/** Stands over the bar with the button that it is about, as wide as that. */
export const BarNotice = ({ children }: { children: ReactNode }) => (
  <Box backgroundColor={alertColors.warning.ground}>
    <Column>
      <StaticAlert variant="warning" borderRadius="none" accessibilityLiveRegion="polite">
        {children}
      </StaticAlert>
    </Column>
  </Box>
);
