import type { ReactNode } from 'react';
import { Box } from '../Box';
import { theme } from '../theme';
import { useTextGrowth } from './useTextGrowth';

interface FirstLineProps {
  /** Of the text beside it. */
  lineHeight?: number;
  children: ReactNode;
}

/** Keeps an icon level with the first line of the text beside it, however large the traveller has made texts. */
export const FirstLine = ({ lineHeight = theme.textVariants.sm.lineHeight, children }: FirstLineProps) => (
  <Box alignSelf="flex-start">
    <Box minHeight={lineHeight * useTextGrowth()} justifyContent="center">
      {children}
    </Box>
  </Box>
);
