/*
 * Centers an icon on a colored square of 30 by 30 with rounded corners.
 */
import type { ReactElement } from 'react';
import { Box, type BoxProps } from '../../design-system/Box';

interface CircularBackgroundColorIcon30Props {
  /**
   * NonNullable rules out undefined, so a caller must choose a color.
   */
  color: NonNullable<BoxProps['backgroundColor']>;
  icon: ReactElement;
}

export const CircularBackgroundColorIcon30 = ({ color, icon }: CircularBackgroundColorIcon30Props) => (
  <Box width={30} height={30} borderRadius="xl" backgroundColor={color} alignItems="center" justifyContent="center">
    {icon}
  </Box>
);
