import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { BottomDrawer } from '../../../components/dialogs/BottomDrawer';
import { DrawerFooter } from '../../../components/dialogs/DrawerFooter';
import { DrawerHeader } from '../../../components/dialogs/DrawerHeader';
import { type PaymentExitProps, usePaymentExit } from '../drawer/usePaymentExit';
import { CardCheckoutContent } from './CardCheckoutContent';
import { type PaymentContainerV2Props, toOrderToPay } from './PaymentContainerV2';
import { paymentModalTexts } from './paymentModalTexts';
import { useCardCheckout } from './useCardCheckout';

interface PaymentModalV2Props extends PaymentContainerV2Props, PaymentExitProps {
  isVisible: boolean;
  onModalShow?: () => void;
  /** Called when a payment attempt brought no money, so the traveller can pay this order again. */
  onUnpaid?: (() => void) | undefined;
  /** Shown above the checkout instead of the header. */
  orderInfoComponent?: ReactNode;
}

/** The checkout by card or Swish in a drawer. The key gives each order a fresh drawer. */
export const PaymentModalV2 = (props: PaymentModalV2Props) => <PaymentModal key={props.orderId} {...props} />;

function PaymentModal(props: PaymentModalV2Props) {
  const { isVisible, onClose, onModalShow, orderInfoComponent, amount, country } = props;
  const order = toOrderToPay(props);
  const checkout = useCardCheckout({ order, amount, isVisible, onPaid: props.onSuccess, onUnpaid: props.onUnpaid });
  const { leave, close } = usePaymentExit(checkout, props);
  return (
    // Once paid, the drawer stays open until the app has returned home, even if its owner hides it.
    <BottomDrawer
      hasOwnList
      isVisible={isVisible || checkout.phase.name === 'paid'}
      onClose={close}
      onModalShow={onModalShow}
    >
      <DrawerFooter style={{ marginTop: 0, flexShrink: 1 }}>
        <ScrollView style={{ flexGrow: 0 }}>
          <CardCheckoutContent
            checkout={checkout}
            header={orderInfoComponent ?? <DrawerHeader size="small">{paymentModalTexts('purchase')}</DrawerHeader>}
            amount={amount}
            country={country}
            onLeave={onClose}
            onOrderEnded={leave}
          />
        </ScrollView>
      </DrawerFooter>
    </BottomDrawer>
  );
}
