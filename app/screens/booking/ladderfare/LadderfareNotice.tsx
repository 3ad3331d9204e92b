import { ButtonPair } from '../../../components/buttons/ButtonPair';
import { Modal } from '../../../components/dialogs/Modal';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { Checkbox } from '../../../design-system/Checkbox';
import { CloseButton } from '../../../design-system/CloseButton';
import { useTheme } from '../../../design-system/OrbelProvider';
import { Text } from '../../../design-system/Text';
import { ladderfareTexts } from './ladderfareTexts';

interface LadderfareNoticeProps {
  isVisible: boolean;
  onClose: () => void;
  onContinue: () => void;
  texts: Record<'title' | 'text' | 'checkbox', string>;
  onDontShowAgain: (isTicked: boolean) => void;
}

/** Warns that a ticket gives no discount for the period, before it is chosen. */
export function LadderfareNotice({ isVisible, onClose, onContinue, texts, onDontShowAgain }: LadderfareNoticeProps) {
  const { borderRadii } = useTheme();
  return (
    <Modal isVisible={isVisible} onRequestClose={onClose} contentStyle={{ borderRadius: borderRadii.md }}>
      <Box padding={3} paddingTop={5} gap={2} alignItems="center">
        <Text variant="md" fontWeight="bold" textAlign="center" accessibilityRole="header" paddingHorizontal={3}>
          {texts.title}
        </Text>
        <Text variant="sm" textAlign="center">
          {texts.text}
        </Text>
        <Checkbox name="dontshowagain" marginVertical={2} onChange={onDontShowAgain}>
          <Text variant="sm">{texts.checkbox}</Text>
        </Checkbox>
        <ButtonPair alignSelf="stretch">
          <Button variant="tertiary" size="lg" onPress={onClose}>
            {ladderfareTexts('cancel')}
          </Button>
          <Button variant="primary" size="lg" onPress={onContinue}>
            {ladderfareTexts('continue')}
          </Button>
        </ButtonPair>
      </Box>
      <Box position="absolute" top={12} right={12}>
        <CloseButton size="xs" onPress={onClose} />
      </Box>
    </Modal>
  );
}
