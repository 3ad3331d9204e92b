import { useEffect, useState } from 'react';
import { BottomModal } from '../../../../components/dialogs/BottomModal';
import { EmailInputField } from '../../../../components/fields/EmailInputField';
import { useLatestRequest } from '../../../../core/lifecycle/latestRequest';
import { useHasLoginEnded } from '../../../../core/session/endedLogin';
import { useUserProfile } from '../../../../core/session/loginState';
import { validateEmail } from '../../../../core/texts/validators';
import { Box } from '../../../../design-system/Box';
import { Button } from '../../../../design-system/Button';
import { PressArea } from '../../../../design-system/base/PressArea';
import { StaticAlert } from '../../../../design-system/StaticAlert';
import { Text } from '../../../../design-system/Text';
import { mailReceipt } from '../../../../travel/trips/receipt/mailReceipt';
import { ticketTexts as text } from '../../../../travel/trips/ticketTexts';
import { getLastUsedEmail, saveLastUsedEmail } from './lastUsedEmail';
import { sendReceiptPanelTexts } from './sendReceiptPanelTexts';

interface SendReceiptPanelProps {
  orderId: string;
  /** Shows the panel within the screen instead of in a sheet. */
  inline?: boolean;
  modalVisible: boolean;
  /** Also called once the receipt is sent. */
  closeModal: () => void;
}

/** Emails a receipt. Suggests the address last used on this phone. */
export function SendReceiptPanel({ orderId, inline = false, modalVisible, closeModal }: SendReceiptPanelProps) {
  const [profile] = useUserProfile();
  const hasLoginEnded = useHasLoginEnded();
  const ownEmail = profile?.email ?? '';
  const [email, setEmail] = useState(ownEmail);
  const [lastUsedEmail, setLastUsedEmail] = useState('');
  const [stage, setStage] = useState<'typing' | 'tried' | 'sending' | 'failed'>('typing');
  const latestRequest = useLatestRequest();
  useEffect(() => {
    getLastUsedEmail().then(setLastUsedEmail);
  }, []);

  const close = () => {
    latestRequest.end(); // a request still running must not affect the next opening
    setEmail(ownEmail);
    setStage('typing');
    closeModal();
  };
  const send = async () => {
    const address = email.trim(); // suggestions from the phone's keyboard end with a space
    if (!validateEmail(address)) return setStage('tried');
    const isStillOpen = latestRequest.begin();
    setStage('sending');
    saveLastUsedEmail(address);
    const isSent = !hasLoginEnded && (await mailReceipt(orderId, address));
    setLastUsedEmail(address);
    if (!isStillOpen()) return;
    if (isSent) close();
    else setStage(isSent === undefined ? 'typing' : 'failed');
  };

  const content = (
    <Box gap={2}>
      <Text variant="md">{sendReceiptPanelTexts('send_receipt_text')}</Text>
      {lastUsedEmail && lastUsedEmail !== email ? (
        <PressArea accessibilityRole="button" hitSlop={8} onPress={() => setEmail(lastUsedEmail)}>
          <Text variant="md">
            {`${sendReceiptPanelTexts('last_used_email')}: `}
            <Text variant="md" fontWeight="bold">
              {lastUsedEmail}
            </Text>
          </Text>
        </PressArea>
      ) : null}
      <EmailInputField
        label={sendReceiptPanelTexts('fill_email')}
        value={email}
        onChange={setEmail}
        isTried={stage === 'tried'}
      />
      {stage === 'failed' ? (
        <StaticAlert variant="error" accessibilityRole="alert">
          {text(hasLoginEnded ? 'receipt_signed_out' : 'send_receipt_confirmation_failed_title')}
        </StaticAlert>
      ) : null}
      {inline ? (
        <Button variant="primary" size="lg" isLoading={stage === 'sending'} onPress={send}>
          {text('send_receipt_title')}
        </Button>
      ) : null}
    </Box>
  );
  if (inline) return content;
  return (
    <BottomModal
      isVisible={modalVisible}
      onClose={close}
      headerText={text('send_receipt_title')}
      buttonText={sendReceiptPanelTexts('send')}
      isLoading={stage === 'sending'}
      onButtonPressed={send}
    >
      {content}
    </BottomModal>
  );
}
