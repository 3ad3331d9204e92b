import type { ReactNode } from 'react';
import { useWindowDimensions } from 'react-native';
import { BottomDrawer } from '../../../components/dialogs/BottomDrawer';
import { DrawerFooter } from '../../../components/dialogs/DrawerFooter';
import { isBeforePayment, PaymentProgress, type PaymentProgressProps } from './PaymentProgress';
import { type PaymentExitProps, usePaymentExit } from './usePaymentExit';

interface PaymentSheetProps extends Omit<PaymentProgressProps, 'onOrderEnded'>, PaymentExitProps {
  isVisible: boolean;
  /** Shown before the payment has begun, and after a refusal. */
  children?: ReactNode;
  onModalShow?: (() => void) | undefined;
  onModalHide?: (() => void) | undefined;
}

/** The drawer in which a payment runs from start to end. */
export function PaymentSheet({ isVisible, children, onModalShow, onModalHide, ...running }: PaymentSheetProps) {
  const { phase, payment, order } = running;
  const { height } = useWindowDimensions();
  const { leave, close } = usePaymentExit(running, running);
  const isBefore = isBeforePayment(phase);
  const isActing = phase.name === 'acting';
  return (
    <BottomDrawer
      hasOwnList={isBefore || isActing}
      isVisible={isVisible}
      onClose={close}
      onModalShow={onModalShow}
      onModalHide={onModalHide}
      // The drawer limits this to the available height.
      contentStyle={isActing ? { height } : undefined}
    >
      <DrawerFooter style={{ marginTop: 0, flexShrink: 1, flexGrow: 1 }}>
        {isBefore ? children : <PaymentProgress phase={phase} payment={payment} order={order} onOrderEnded={leave} />}
      </DrawerFooter>
    </BottomDrawer>
  );
}
