import { colors } from '../../../components/colors';
import { Box } from '../../../design-system/Box';
import { PressArea } from '../../../design-system/base/PressArea';
import { SpeechBubbleOutline24Icon } from '../../../design-system/icons';
import { Text } from '../../../design-system/Text';
import { taxiConfirmationTexts } from './taxiConfirmationTexts';

interface MessageToCarProps {
  messageToCar: string;
  /** Without this callback the message is read-only. */
  setShowMessageToCarModal?: (isShown: boolean) => void;
}

export const MessageToCar = ({ messageToCar, setShowMessageToCarModal }: MessageToCarProps) => (
  <Box flexDirection="row" gap={2} padding={3} borderRadius="xl" style={{ backgroundColor: colors.lightBlue20 }}>
    <SpeechBubbleOutline24Icon />
    <Box flex={1} gap={1}>
      <Text variant="sm" accessibilityLabel={taxiConfirmationTexts('message_to_car_short') + messageToCar}>
        {`"${messageToCar}"`}
      </Text>
      {setShowMessageToCarModal ? (
        <PressArea
          feedback="dim"
          accessibilityRole="button"
          accessibilityLabel={`${taxiConfirmationTexts('change')} ${taxiConfirmationTexts('message_to_car_short')}`}
          onPress={() => setShowMessageToCarModal(true)}
          hitSlop={6}
          radius="xl"
          style={{ alignSelf: 'flex-start' }}
        >
          <Box borderWidth={1} borderColor="dimGrey" borderRadius="xl" paddingHorizontal={3} paddingVertical={0.5}>
            <Text variant="sm" textAlign="center">
              {taxiConfirmationTexts('change')}
            </Text>
          </Box>
        </PressArea>
      ) : null}
    </Box>
  </Box>
);
