import { colors } from '../../../components/colors';
import { errorTxt } from '../../../components/dialogs/alertTexts';
import { useAlertState } from '../../../components/dialogs/useAlertState';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { Text } from '../../../design-system/Text';
import { shareText } from '../../../platform/shareText';
import { myTripsTexts } from '../../../travel/trips/myTripsTexts';
import { getSendToOthersShareOptions } from './getSendToOthersShareOptions';
import { sendTicketTexts } from './sendTicketTexts';

/** Shares a ticket that was bought for somebody else. */
export function SendTicket({ dinteroOrderId }: { dinteroOrderId: string }) {
  const { showAlert } = useAlertState();
  const send = () => {
    const { message } = getSendToOthersShareOptions(dinteroOrderId);
    shareText(message).then(
      (result) => result === 'copied' && showAlert({ defaultText: myTripsTexts('message_copied') }),
      (error) => showAlert({ defaultText: errorTxt('something_went_wrong'), error }),
    );
  };
  return (
    <Box borderRadius="sm" padding={2} gap={2} style={{ borderWidth: 1, borderColor: colors.blueGrey60 }}>
      <Text variant="md" fontWeight="bold">
        {sendTicketTexts('sendable_ticket')}
      </Text>
      <Button variant="primary" size="sm" onPress={send}>
        {sendTicketTexts('send_ticket')}
      </Button>
    </Box>
  );
}
