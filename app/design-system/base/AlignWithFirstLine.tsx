import type { ReactNode } from 'react';
import { Box } from '../Box';
import { theme } from '../theme';
import { useTextGrowth } from './useTextGrowth';

interface AlignWithFirstLineProps {
  /** Line height of the text beside the icon. */
  lineHeight?: number;
  children: ReactNode;
}

/** Aligns an icon with the first line of the text beside it, at any text size. */
export const AlignWithFirstLine = ({
  lineHeight = theme.textVariants.sm.lineHeight,
  children,
}: AlignWithFirstLineProps) => (
  <Box alignSelf="flex-start">
    <Box minHeight={lineHeight * useTextGrowth()} justifyContent="center">
      {children}
    </Box>
  </Box>
);
