import { useState } from 'react';
import { DialogBox } from '../../../components/dialogs/DialogBox';
import { LongTextField } from '../../../components/fields/LongTextField';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { Text } from '../../../design-system/Text';
import { taxiRules } from '../taxiRules';
import { taxiConfirmationTexts } from './taxiConfirmationTexts';

interface MessageToCarDialogProps {
  savedMessageToCar: string | undefined;
  saveMessageToCar: (message: string) => void;
  showMessageToCarModal: boolean;
  setShowMessageToCarModal: (isShown: boolean) => void;
}

/** Asks how the driver can find the traveller. */
export function MessageToCarDialog({
  savedMessageToCar = '',
  saveMessageToCar,
  showMessageToCarModal,
  setShowMessageToCarModal,
}: MessageToCarDialogProps) {
  const [message, setMessage] = useState(savedMessageToCar);
  const confirm = () => {
    saveMessageToCar(message);
    setShowMessageToCarModal(false);
  };
  const cancel = () => {
    setMessage(savedMessageToCar);
    setShowMessageToCarModal(false);
  };
  return (
    <Box alignItems="center" maxWidth="100%">
      {savedMessageToCar ? null : ( // a saved message is shown above, with its own button
        <Button
          variant="tertiary"
          size="sm"
          accessibilityLabel={taxiConfirmationTexts('message_to_car_button_accessibility')}
          onPress={() => setShowMessageToCarModal(true)}
        >
          {taxiConfirmationTexts('message_to_car_long')}
        </Button>
      )}
      <DialogBox
        isVisible={showMessageToCarModal}
        onClose={cancel}
        footer={
          <Button
            variant="primary"
            size="lg"
            marginTop={2}
            accessibilityLabel={`${taxiConfirmationTexts('confirm_message_to_driver')}: ${message}`}
            onPress={confirm}
          >
            {taxiConfirmationTexts('confirm')}
          </Button>
        }
      >
        <Text variant="lg" fontWeight="bold" accessibilityRole="header" marginBottom={2}>
          {taxiConfirmationTexts('message_to_car_about_pickup')}
        </Text>
        <LongTextField
          value={message}
          onChange={setMessage}
          maxLength={taxiRules.longestMessage}
          placeholder={taxiConfirmationTexts('write_message')}
          label={`${taxiConfirmationTexts('message_to_car_short')}.`}
        />
        <Text variant="xs" color="darkGrey" marginTop={1}>
          {taxiConfirmationTexts('message_to_car_NB')}
        </Text>
      </DialogBox>
    </Box>
  );
}
