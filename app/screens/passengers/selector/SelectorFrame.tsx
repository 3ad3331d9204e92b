import type { ReactNode } from 'react';
import { Box } from '../../../design-system/Box';

/** The white frame of each row. */
export const SelectorFrame = ({ children }: { children: ReactNode }) => (
  <Box
    justifyContent="center"
    minHeight={54}
    backgroundColor="white"
    borderWidth={1}
    borderStyle="solid"
    borderColor="silver"
    borderRadius="sm"
    paddingHorizontal={2}
    paddingVertical={1}
  >
    {children}
  </Box>
);
