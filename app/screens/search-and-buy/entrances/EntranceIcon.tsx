import type { ReactElement } from 'react';
import { Box } from '../../../design-system/Box';
import type { ColorName } from '../../../design-system/theme';

interface EntranceIconProps {
  color: ColorName;
  size?: number;
  children: ReactElement;
}

/** An icon on a coloured tile. */
export const EntranceIcon = ({ color, size = 42, children }: EntranceIconProps) => (
  <Box width={size} height={size} borderRadius="lg" backgroundColor={color} alignItems="center" justifyContent="center">
    {children}
  </Box>
);
