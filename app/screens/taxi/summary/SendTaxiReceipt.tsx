import { useState } from 'react';
import { DialogBoxWithTwoButtons } from '../../../components/dialogs/DialogBoxWithTwoButtons';
import { LogSource } from '../../../core/logging/LogSource';
import { remoteLogger } from '../../../core/logging/remoteLogger';
import { Box } from '../../../design-system/Box';
import { PressArea } from '../../../design-system/base/PressArea';
import { EMailOutline24Icon } from '../../../design-system/icons';
import { StaticAlert } from '../../../design-system/StaticAlert';
import { Text } from '../../../design-system/Text';
import { resendReceipt } from '../../../travel/taxi/taxiApi';
import { taxiSummaryTexts } from './taxiSummaryTexts';

/** Sends the receipt again. */
export function SendTaxiReceipt({ tripId }: { tripId: string }) {
  const [isVisible, setIsVisible] = useState(false);
  return (
    <>
      <PressArea
        feedback="dim"
        accessibilityRole="button"
        accessibilityLabel={taxiSummaryTexts('resend_receipt')}
        onPress={() => setIsVisible(!isVisible)}
      >
        <Box flexDirection="row" gap={2} paddingVertical={2}>
          <EMailOutline24Icon />
          <Text variant="md" fontWeight="bold" flex={1}>
            {taxiSummaryTexts('resend_receipt')}
          </Text>
        </Box>
      </PressArea>
      <SendReceiptModalTaxi tripId={tripId} isVisible={isVisible} onClose={() => setIsVisible(false)} />
    </>
  );
}

interface SendReceiptModalTaxiProps {
  tripId: string;
  isVisible: boolean;
  onClose: () => void;
}

function SendReceiptModalTaxi({ tripId, isVisible, onClose }: SendReceiptModalTaxiProps) {
  const [isSending, setIsSending] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);
  const close = () => {
    setHasFailed(false);
    onClose();
  };
  const send = async () => {
    setIsSending(true);
    setHasFailed(false);
    try {
      await resendReceipt(tripId);
      close();
    } catch (error) {
      remoteLogger.error(LogSource.TAXI, `Klarte ikke å sende kvittering for trip: ${tripId}.`, error);
      setHasFailed(true);
    }
    setIsSending(false);
  };
  return (
    <DialogBoxWithTwoButtons
      isVisible={isVisible}
      onClose={close}
      header={taxiSummaryTexts('resend_receipt')}
      text={taxiSummaryTexts('resend_receipt_description')}
      primaryButtonText={taxiSummaryTexts('agree_button')}
      onPrimaryButtonPressed={send}
      primaryButtonIsLoading={isSending}
      secondaryButtonText={taxiSummaryTexts('disagree_button')}
      onSecondaryButtonPressed={close}
    >
      {hasFailed ? (
        <Box marginTop={2}>
          <StaticAlert variant="error">{taxiSummaryTexts('receipt_not_sent')}</StaticAlert>
        </Box>
      ) : null}
    </DialogBoxWithTwoButtons>
  );
}
