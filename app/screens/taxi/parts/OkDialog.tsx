/*
 * Shows a centred text and one button in the app's dialog. The button and the dialog's own way of
 * closing call the same function, and the caller then has to set isVisible to false.
 */
import { DialogBox } from '../../../components/dialogs/DialogBox';
import { Button } from '../../../design-system/Button';
import { Text } from '../../../design-system/Text';

interface OkDialogProps {
  isVisible: boolean;
  header: string;
  text: string;
  /** Called however the dialog is closed. */
  onPress: () => void;
  /**
   * Passed on only when given, so that DialogBox never gets it as an explicit undefined.
   */
  onHide?: () => void;
}

/** A message with only an OK button. */
export const OkDialog = ({ isVisible, header, text, onPress, onHide }: OkDialogProps) => (
  <DialogBox isVisible={isVisible} onClose={onPress} {...(onHide && { onHide })} header={header}>
    <Text variant="sm" textAlign="center" marginTop={1} marginBottom={4}>
      {text}
    </Text>
    <Button variant="primary" size="lg" onPress={onPress}>
      OK
    </Button>
  </DialogBox>
);
