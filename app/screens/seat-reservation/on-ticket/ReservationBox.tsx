import type { ReactElement, ReactNode } from 'react';
import { colors } from '../../../components/colors';
import { Box } from '../../../design-system/Box';
import { Text } from '../../../design-system/Text';

interface ReservationBoxProps {
  title: string;
  infoComponent?: ReactElement;
  children: ReactNode;
}

/** The frame around the reservations of a season ticket. */
export const ReservationBox = ({ title, infoComponent, children }: ReservationBoxProps) => (
  <Box borderWidth={1} borderRadius="md" padding={3} gap={2} style={{ borderColor: colors.blueGrey60 }}>
    <Box flexDirection="row" alignItems="center" justifyContent="center" gap={1}>
      <Text variant="md" fontWeight="bold" textAlign="center" accessibilityRole="header" flexShrink={1}>
        {title}
      </Text>
      {infoComponent}
    </Box>
    {children}
  </Box>
);
