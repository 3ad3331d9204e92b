import { Chevron } from '../../../../components/buttons/Chevron';
import { colors } from '../../../../components/colors';
import { useDisclosure } from '../../../../components/dialogs/useDisclosure';
import { Box } from '../../../../design-system/Box';
import { PressArea } from '../../../../design-system/base/PressArea';
import { ExpandableBox } from '../../../../design-system/ExpandableBox';
import { Text } from '../../../../design-system/Text';
import { myTripsTexts } from '../../../../travel/trips/myTripsTexts';
import type { Trip } from '../../../../travel/trips/trip';
import { SendReceiptPanel } from './SendReceiptPanel';

const frame = {
  borderWidth: 4,
  borderColor: colors.blueGrey05,
  borderRadius: 4,
  paddingVertical: 10,
  paddingHorizontal: 18,
  marginVertical: 12,
};

/** An expandable box for emailing a trip's receipt. Closes once it is sent. */
export function BorderedSendReceipt({ trip }: { trip: Pick<Trip, 'orderId'> }) {
  const { isOpen, onOpen, onClose } = useDisclosure();
  return (
    <Box style={frame}>
      <PressArea
        accessibilityRole="button"
        accessibilityLabel={myTripsTexts('send_receipt')}
        accessibilityState={{ expanded: isOpen }}
        onPress={isOpen ? onClose : onOpen}
        style={{ flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' }}
      >
        <Text variant="md" flexShrink={1}>
          {myTripsTexts('send_receipt')}
        </Text>
        <Chevron size={30} isFlipped={isOpen} />
      </PressArea>
      <ExpandableBox isExpanded={isOpen}>
        <Box marginTop={2}>
          <SendReceiptPanel orderId={trip.orderId} inline modalVisible={false} closeModal={onClose} />
        </Box>
      </ExpandableBox>
    </Box>
  );
}
