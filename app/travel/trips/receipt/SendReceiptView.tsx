import { InputField } from '../../../components/fields/InputField';
import { SIZES } from '../../../components/SIZES';
import { validateEmail } from '../../../core/texts/validators';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { useTheme } from '../../../design-system/OrbelProvider';
import { Text } from '../../../design-system/Text';
import { ticketTexts as text } from '../ticketTexts';

interface SendReceiptViewProps {
  email: string;
  setEmail: (email: string) => void;
  send: () => void;
  isSending: boolean;
}

export function SendReceiptView({ email, setEmail, send, isSending }: SendReceiptViewProps) {
  const { colors, borderRadii } = useTheme();
  const canSend = validateEmail(email.trim()) && !isSending;
  return (
    <Box>
      <Text variant="sm" textAlign="center">
        {text('send_receipt_description')}
      </Text>
      <InputField
        value={email}
        onChange={setEmail}
        onClear={() => setEmail('')}
        placeholder={text('send_receipt_placeholder')}
        autoComplete="email"
        keyboardType="email-address"
        autoCapitalize="none"
        autoCorrect={false}
        spellCheck={false}
        returnKeyType="send"
        accessibilityRole="none"
        onSubmitEditing={() => canSend && send()}
        autofocus
        style={{
          marginTop: SIZES.MD,
          marginBottom: SIZES.LG,
          borderColor: colors.silver,
          borderRadius: borderRadii.sm,
        }}
      />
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
