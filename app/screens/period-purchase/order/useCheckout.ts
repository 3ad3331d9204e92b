import { useState } from 'react';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { isOrderKept } from '../../../travel/orders/keptOrders';
import { usePaymentDrawerDisclosure } from '../../payment/drawer/usePaymentDrawerDisclosure';
import type { BegunPurchase } from './lastPurchase';

/** The payment drawer for one order. Keeps that order even if the content of the screen reloads. */
export function useCheckout() {
  const navigation = useNavigation();
  const disclosure = usePaymentDrawerDisclosure();
  const [begun, setBegun] = useState<BegunPurchase>();
  const [isOpening, setIsOpening] = useState(false);
  /** The drawer may close before it has become visible. */
  const close = () => {
    disclosure.onClosePaymentDrawer();
    setIsOpening(false);
  };
  return {
    begun,
    /** True until the drawer is visible. */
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
      /** Keep the drawer mounted while its payment may still go through: only it leads to the ticket then. */
      onGone: () => {
        if (!begun || !isOrderKept(begun.order.id)) disclosure.onHidePaymentDrawer();
      },
    },
  };
}
