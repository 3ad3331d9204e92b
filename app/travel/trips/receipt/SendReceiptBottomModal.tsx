import { useState } from 'react';
import { BottomDrawer } from '../../../components/dialogs/BottomDrawer';
import { DrawerFooter } from '../../../components/dialogs/DrawerFooter';
import { DrawerHeader } from '../../../components/dialogs/DrawerHeader';
import { useHasLoginEnded } from '../../../core/session/endedLogin';
import { useUserProfile } from '../../../core/session/loginState';
import { ticketTexts } from '../ticketTexts';
import { mailReceipt } from './mailReceipt';
import { SendReceiptConfirmationView } from './SendReceiptConfirmationView';
import { SendReceiptView } from './SendReceiptView';

interface SendReceiptBottomModalProps {
  orderId: string;
  isVisible: boolean;
  onClose: () => void;
}

/** Asks for an e-mail address and sends the receipt there. */
export const SendReceiptBottomModal = ({ orderId, isVisible, onClose }: SendReceiptBottomModalProps) => (
  <BottomDrawer isVisible={isVisible} onClose={onClose} avoidKeyboard>
    <DrawerHeader size="small">{ticketTexts('send_receipt_title')}</DrawerHeader>
    <ReceiptSteps orderId={orderId} onClose={onClose} />
  </BottomDrawer>
);

/** Mounted only while the drawer is open, so that it starts afresh each time. */
function ReceiptSteps({ orderId, onClose }: Omit<SendReceiptBottomModalProps, 'isVisible'>) {
  const [profile] = useUserProfile();
  const hasLoginEnded = useHasLoginEnded(); // it can expire while the drawer is open
  const [email, setEmail] = useState(profile?.email ?? '');
  const [state, setState] = useState<'asking' | 'sending' | 'sent' | 'failed'>('asking');
  const [receiver, setReceiver] = useState('');
  const send = async () => {
    setReceiver(email.trim());
    setState('sending');
    const isSent = !hasLoginEnded && (await mailReceipt(orderId, email.trim()));
    setState(isSent === undefined ? 'asking' : isSent ? 'sent' : 'failed');
  };
  return (
    <DrawerFooter style={{ marginTop: 0 }}>
      {state === 'asking' || state === 'sending' ? (
        <SendReceiptView email={email} setEmail={setEmail} send={send} isSending={state === 'sending'} />
      ) : (
        <SendReceiptConfirmationView
          email={receiver}
          isSuccess={state === 'sent'}
          isSignedOut={hasLoginEnded}
          onClose={onClose}
        />
      )}
    </DrawerFooter>
  );
}
