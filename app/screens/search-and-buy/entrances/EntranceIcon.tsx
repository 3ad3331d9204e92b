import type { ReactElement } from 'react';
import { Box } from '../../../design-system/Box';
import type { ColorName } from '../../../design-system/theme';

/** An icon on a coloured tile. */
export const EntranceIcon = ({ color, children }: { color: ColorName; children: ReactElement }) => (
  <Box width={42} height={42} borderRadius="lg" backgroundColor={color} alignItems="center" justifyContent="center">
    {children}
  </Box>
);
