import { useState } from 'react';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { isOrderKept } from '../../../travel/orders/keptOrders';
import { usePaymentDrawerDisclosure } from '../../payment/drawer/usePaymentDrawerDisclosure';
import type { BegunPurchase } from './lastPurchase';

/** The drawer that takes the money for one order. Nothing that loads anew on the screen changes what it is for. */
export function useCheckout() {
  const navigation = useNavigation();
  const disclosure = usePaymentDrawerDisclosure();
  const [begun, setBegun] = useState<BegunPurchase>();
  const [isOpening, setIsOpening] = useState(false);
  /** It may go before it was ever in sight. */
  const close = () => {
    disclosure.onClosePaymentDrawer();
    setIsOpening(false);
  };
  return {
    begun,
    /** Until it is in sight. */
    isOpening,
    isOpen: disclosure.isOpenPaymentDrawer,
    /** Does nothing when the traveller has left the screen. */
    open(purchase: BegunPurchase): void {
      if (!navigation.isFocused()) return;
      setBegun(purchase);
      setIsOpening(true);
      disclosure.onOpenPaymentDrawer();
    },
    close,
    drawer: {
      purchase: disclosure.shouldMountPaymentDrawer ? begun : undefined,
      isVisible: disclosure.isOpenPaymentDrawer,
      onShown: () => setIsOpening(false),
      onClose: close,
      /** The payment of a closed drawer may still go through. Only a drawer that exists leads to the ticket then. */
      onGone: () => {
        if (!begun || !isOrderKept(begun.order.id)) disclosure.onHidePaymentDrawer();
      },
    },
  };
}
