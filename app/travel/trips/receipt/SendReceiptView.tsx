import { EmailInputField } from '../../../components/fields/EmailInputField';
import { validateEmail } from '../../../core/texts/validators';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { Text } from '../../../design-system/Text';
import { ticketTexts as text } from '../ticketTexts';

interface SendReceiptViewProps {
  email: string;
  setEmail: (email: string) => void;
  send: () => void;
  isSending: boolean;
}

export function SendReceiptView({ email, setEmail, send, isSending }: SendReceiptViewProps) {
  const canSend = validateEmail(email.trim()) && !isSending;
  return (
    <Box>
      <Text variant="sm" textAlign="center">
        {text('send_receipt_description')}
      </Text>
      <Box marginTop={3} marginBottom={4}>
        <EmailInputField
          label={text('send_receipt_placeholder')}
          value={email}
          onChange={setEmail}
          returnKeyType="send"
          onSubmitEditing={() => canSend && send()}
          autoFocus
        />
      </Box>
      <Button
        variant="primary"
        size="lg"
        accessibilityLabel={text('send_receipt_title')}
        isDisabled={!validateEmail(email.trim())}
        isLoading={isSending}
        onPress={send}
      >
        {text('send_receipt_title')}
      </Button>
    </Box>
  );
}
