import { ScrollView } from 'react-native';
import { BottomDrawer } from '../../../../components/dialogs/BottomDrawer';
import { DrawerFooter } from '../../../../components/dialogs/DrawerFooter';
import { DrawerHeader } from '../../../../components/dialogs/DrawerHeader';
import { Box } from '../../../../design-system/Box';
import { Text } from '../../../../design-system/Text';
import type { PlatformMarkingData } from './extractDataForPlatformMarking';
import { PlatformDrawing } from './PlatformDrawing';
import { platformMarkingTexts as text } from './platformMarkingTexts';
import { getSectorToWaitIn } from './ticketPlace';

interface PlatformDetailsDrawerProps {
  data: PlatformMarkingData;
  isOpen: boolean;
  onClose: () => void;
}

/** Shows where to stand on the platform, so that the traveller's wagon stops there. */
export function PlatformDetailsDrawer({ data, isOpen, onClose }: PlatformDetailsDrawerProps) {
  const { ticketSeats, ticketWagonNr, track } = data;
  const sector = getSectorToWaitIn(data);
  const seats = ticketSeats.join(', ');
  const isPlural = ticketSeats.length > 1;
  return (
    <BottomDrawer hasOwnList isVisible={isOpen} onClose={onClose}>
      <DrawerHeader>{text('where_on_the_platform')}</DrawerHeader>
      <ScrollView>
        <Text
          variant="md"
          textAlign="center"
          accessibilityLabel={text('stand_in_sector_accessibility')(sector, isPlural)}
        >
          {text('stand_in')}
          <Text variant="md" fontWeight="bold">
            {text('sector')(sector)}
          </Text>
          {text('on_platform_description')(isPlural)}
        </Text>
        <PlatformDrawing data={data} sectorToStandIn={sector} />
        <Box
          accessible
          accessibilityLabel={text('wagon_and_seats_accessibility')(ticketWagonNr, seats, sector, track)}
          flexDirection="row"
          flexWrap="wrap"
          justifyContent="space-between"
          gap={2}
        >
          <Text variant="md" fontWeight="bold" flexShrink={1}>
            {text('wagon_and_seats')(ticketWagonNr, seats)}
          </Text>
          <Text variant="md" fontWeight="bold">
            {text('track')(track)}
          </Text>
        </Box>
        <DrawerFooter />
      </ScrollView>
    </BottomDrawer>
  );
}
