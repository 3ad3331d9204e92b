import type { ReactElement } from 'react';
import { Box } from '../../../design-system/Box';

const SIZE = 36;

/** The icon at the top of a ticket type's card. */
export const GreenCircle = ({ icon }: { icon: ReactElement }) => (
  <Box
    width={SIZE}
    height={SIZE}
    borderRadius="xl"
    backgroundColor="darkTeal"
    alignItems="center"
    justifyContent="center"
  >
    {icon}
  </Box>
);
