import { Modal } from '../../../../components/dialogs/Modal';
import { Box } from '../../../../design-system/Box';
import { Button } from '../../../../design-system/Button';
import { Checkbox } from '../../../../design-system/Checkbox';
import { CloseButton } from '../../../../design-system/CloseButton';
import { useTheme } from '../../../../design-system/OrbelProvider';
import { Text } from '../../../../design-system/Text';
import { bookingStackTexts as text } from '../bookingStackTexts';
import { setIsLadderfareWarningModalPermanentlyHidden } from './ladderfareWarningSetting';

interface LadderfareWarningModalProps {
  isVisible: boolean;
  onClose: () => void;
  onContinue: () => void;
}

/** Warns that the cheapest ticket gives no discount for the period, before it is chosen. */
export function LadderfareWarningModal({ isVisible, onClose, onContinue }: LadderfareWarningModalProps) {
  const { borderRadii } = useTheme();
  return (
    <Modal isVisible={isVisible} onRequestClose={onClose} contentStyle={{ borderRadius: borderRadii.md }}>
      <Box padding={3} paddingTop={5} gap={2} alignItems="center">
        <Text variant="md" fontWeight="bold" textAlign="center" accessibilityRole="header" paddingHorizontal={3}>
          {text('no_ladderfare_on_non_flex_title')}
        </Text>
        <Text variant="sm" textAlign="center">
          {text('no_ladderfare_on_non_flex_text')}
        </Text>
        <Checkbox name="dontshowagain" marginVertical={2} onChange={setIsLadderfareWarningModalPermanentlyHidden}>
          <Text variant="sm">{text('no_ladderfare_on_non_flex_checkbox')}</Text>
        </Checkbox>
        <Box flexDirection="row" alignSelf="stretch" gap={2}>
          <Button variant="tertiary" size="lg" style={{ flex: 1 }} onPress={onClose}>
            {text('cancel')}
          </Button>
          <Button variant="primary" size="lg" style={{ flex: 1 }} onPress={onContinue}>
            {text('continue')}
          </Button>
        </Box>
      </Box>
      <Box position="absolute" top={12} right={12}>
        <CloseButton size="xs" onPress={onClose} />
      </Box>
    </Modal>
  );
}
