import type { ReactNode } from 'react';
import { CardLink } from '../../../components/buttons/CardLink';
import { Box } from '../../../design-system/Box';
import { SeatOutline24Icon } from '../../../design-system/icons';
import { Text } from '../../../design-system/Text';
import { seatReservationTexts as text } from '../seatReservationTexts';

/** The icon and title of the card, with `children` below the title. */
export const SeatCardHead = ({ children }: { children: ReactNode }) => (
  <Box flexDirection="row" gap={2}>
    <Box width={36} height={36} borderRadius="xl" alignItems="center" justifyContent="center" backgroundColor="mint">
      <SeatOutline24Icon />
    </Box>
    <Box flex={1}>
      <Box flexDirection="row" flexWrap="wrap" justifyContent="space-between" alignItems="center" gap={2}>
        <Text variant="md" fontWeight="bold">
          {text('seat_reservation_header')}
        </Text>
        <CardLink>{text('choose_departure')}</CardLink>
      </Box>
      {children}
    </Box>
  </Box>
);
