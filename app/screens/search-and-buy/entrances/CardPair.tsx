import type { ReactElement } from 'react';
import { Box } from '../../../design-system/Box';
import { useHasLargeText } from '../../../design-system/base/useTextGrowth';

/** Two cards side by side; with large letters, which would break their words, one below the other. */
export function CardPair({ children: [first, second] }: { children: [ReactElement, ReactElement] }) {
  const hasLargeText = useHasLargeText();
  const place = hasLargeText ? {} : { flex: 1 };
  return (
    <Box flexDirection={hasLargeText ? 'column' : 'row'} gap={2}>
      <Box flexDirection="row" {...place}>
        {first}
      </Box>
      <Box flexDirection="row" {...place}>
        {second}
      </Box>
    </Box>
  );
}
