import type { ReactElement } from 'react';
import { Box } from '../../../design-system/Box';
import { Text } from '../../../design-system/Text';

/** For example "2 x Fleksibel". */
export const withCount = (count: number, text: string): string => (count > 1 ? `${count} x ${text}` : text);

interface SummaryLineProps {
  icon: ReactElement | null;
  text: string;
  textSize?: 'sm' | 'md';
}

export const SummaryLine = ({ icon, text, textSize = 'md' }: SummaryLineProps) => (
  <Box flexDirection="row" alignItems="center" gap={1}>
    {icon}
    <Text variant={textSize} flex={1}>
      {text}
    </Text>
  </Box>
);
