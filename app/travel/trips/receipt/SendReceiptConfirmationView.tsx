import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { SuccessFill30Icon } from '../../../design-system/icons';
import { Text } from '../../../design-system/Text';
import { ErrorIllustration } from '../../../images/resultIllustrations';
import { ticketTexts as text } from '../ticketTexts';

interface SendReceiptConfirmationViewProps {
  email: string;
  isSuccess: boolean;
  /** If sending failed, this is the reason. */
  isSignedOut: boolean;
  onClose: () => void;
}

export const SendReceiptConfirmationView = ({
  email,
  isSuccess,
  isSignedOut,
  onClose,
}: SendReceiptConfirmationViewProps) => (
  <Box alignItems="center" gap={1} accessibilityLiveRegion="polite">
    {isSuccess ? <SuccessFill30Icon width={60} height={60} color="pine" /> : <ErrorIllustration width="36%" />}
    <Text variant="lg" fontWeight="bold" textAlign="center">
      {text(isSuccess ? 'send_receipt_confirmation_title' : 'send_receipt_confirmation_failed_title')}
    </Text>
    <Text variant="md" textAlign="center">
      {text(
        isSuccess ? 'sent_receipt_to_email' : isSignedOut ? 'receipt_signed_out' : 'failed_sending_receipt_to_email',
      )}
    </Text>
    {isSuccess ? (
      <Text variant="md" textAlign="center">
        {email}
      </Text>
    ) : null}
    <Button variant="primary" marginTop={3} onPress={onClose}>
      {text(isSuccess ? 'receipt_confirmation_success_close' : 'close_modal')}
    </Button>
  </Box>
);
