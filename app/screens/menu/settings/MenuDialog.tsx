import { ButtonPair } from '../../../components/buttons/ButtonPair';
import { DialogBox } from '../../../components/dialogs/DialogBox';
import { openSettings } from '../../../core/storage/permissionState';
import { Button } from '../../../design-system/Button';
import { Heading } from '../../../design-system/Heading';
import { Text } from '../../../design-system/Text';
import { menuSettingsTexts as text } from './menuSettingsTexts';

interface MenuDialogProps {
  header: string;
  content: string;
  isVisible: boolean;
  onClose: () => void;
}

/** Explains something that can only be changed in the phone's settings. */
export const MenuDialog = ({ header, content, isVisible, onClose }: MenuDialogProps) => (
  <DialogBox isVisible={isVisible} onClose={onClose}>
    <Heading variant="lg" fontWeight="bold" textAlign="center">
      {header}
    </Heading>
    <Text variant="sm" textAlign="center" marginTop={2}>
      {content}
    </Text>
    <ButtonPair marginTop={4}>
      <Button variant="tertiary" size="md" onPress={onClose}>
        {text('cancel')}
      </Button>
      <Button variant="primary" size="md" onPress={openSettings}>
        {text('go_to_settings')}
      </Button>
    </ButtonPair>
  </DialogBox>
);
