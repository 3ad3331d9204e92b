import { Box } from '../../../design-system/Box';
import { InformationOutline24Icon } from '../../../design-system/icons';
import { Text } from '../../../design-system/Text';
import { moveHereTexts } from '../move-here/moveHereTexts';
import { RoundedActionButton } from './RoundedActionButton';

/** Shown below a ticket that is on another phone. */
export const TransferTripButtonContainer = ({ setModalVisible }: { setModalVisible: () => void }) => (
  <Box backgroundColor="white" padding={3} gap={2} borderBottomLeftRadius="md" borderBottomRightRadius="md">
    <Box flexDirection="row" alignItems="center" gap={2}>
      <InformationOutline24Icon />
      <Text variant="md" flexShrink={1}>
        {moveHereTexts('trip_on_other_device_text')}
      </Text>
    </Box>
    <RoundedActionButton buttonText={moveHereTexts('transfer_trip_button_text')} onPress={setModalVisible} />
  </Box>
);
