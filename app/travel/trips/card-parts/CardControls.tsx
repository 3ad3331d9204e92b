import type { ReactNode } from 'react';
import { Box } from '../../../design-system/Box';

/** The lower part of a card, in line with the upper one. */
export const CardControls = ({ children }: { children: ReactNode }) => (
  <Box paddingHorizontal={3} paddingBottom={2}>
    {children}
  </Box>
);
