import { ScrollView } from 'react-native';
import { BottomDrawer } from '../../../components/dialogs/BottomDrawer';
import { DrawerFooter } from '../../../components/dialogs/DrawerFooter';
import { DrawerHeader } from '../../../components/dialogs/DrawerHeader';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { Text } from '../../../design-system/Text';
import type { TextWithHeader } from '../../../travel/seat-reservations/reservationInformation';
import { reservationOnTicketTexts } from './reservationOnTicketTexts';

interface SeasonTicketReservationBottomDrawerProps {
  isVisible: boolean;
  onClose: () => void;
  title: string;
  /** The rules for reserving seats or spots. */
  spotReservationTextualRules: TextWithHeader[];
}

export const SeasonTicketReservationBottomDrawer = ({
  isVisible,
  onClose,
  title,
  spotReservationTextualRules,
}: SeasonTicketReservationBottomDrawerProps) => (
  <BottomDrawer hasOwnList isVisible={isVisible} onClose={onClose} textAlign="left">
    <DrawerHeader>{title}</DrawerHeader>
    <ScrollView style={{ flexShrink: 1 }}>
      <Box gap={2}>
        {spotReservationTextualRules.map(({ header, text }) => (
          <Box key={`${header} ${text}`}>
            {header ? (
              <Text variant="sm" fontWeight="bold">
                {header}
              </Text>
            ) : null}
            <Text variant="sm">{text}</Text>
          </Box>
        ))}
      </Box>
    </ScrollView>
    <DrawerFooter>
      <Button variant="tertiary" size="lg" onPress={onClose}>
        {reservationOnTicketTexts('close')}
      </Button>
    </DrawerFooter>
  </BottomDrawer>
);
