import { useRef } from 'react';
import { useAlertState } from '../../../components/dialogs/useAlertState';
import { useDisclosure } from '../../../components/dialogs/useDisclosure';
import { isSignInMissing } from '../../../core/http/TavoError';
import { useOneAtATime } from '../../../core/lifecycle/useOneAtATime';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { canBuy } from '../../../core/session/loginState';
import { isPaymentOpen } from '../../../travel/orders/checkOrderStatus';
import type { BookingDetails } from '../../../travel/orders/orderRecords';
import { orderTexts } from '../../../travel/orders/orderTexts';
import { awaitOrder } from '../../../travel/period-products/awaitOrder';
import { useAfterPaymentTasks } from '../../../travel/trips/after-purchase/useAfterPaymentTasks';
import { preloadPaymentMethods } from '../../payment/methods/paymentMethodsState';
import { payOrConfirm } from '../../payment/pay-action/payOrConfirm';
import { type BegunPurchase, findUnclearPurchase, rememberPurchase } from './lastPurchase';
import type { Purchase } from './Purchase';
import { useCheckout } from './useCheckout';
import { useFreeOrder } from './useFreeOrder';
import { getOrderPrice, useOrderPrice } from './useOrderPrice';

interface PurchaseEvents {
  /** Called when the order is paid, or confirmed because it is free. */
  onBought?: (order: BookingDetails) => void;
  /** Leads to the screen that sends the ticket. Others end at the home screen. */
  onBoughtForOthers?: (order: BookingDetails) => void;
  /** For products that don't become trips. Must also return home. */
  performAfterPaymentTasks?: ReturnType<typeof useAfterPaymentTasks>['performAfterPaymentTasks'];
  /** Called after the error message was closed. Leads to where a new order can be made, if that isn't possible here. */
  onFailure?: ((error?: unknown) => void) | undefined;
}

/** Leads from the pay button to the ticket, for all zone and period products. Pass `drawer` to `PurchaseDrawer`. */
export function usePurchase({ onBought, onBoughtForOthers, onFailure, ...ending }: PurchaseEvents = {}) {
  const navigation = useNavigation();
  const { performAfterPaymentTasks } = { ...useAfterPaymentTasks(), ...ending };
  const { showAlert } = useAlertState();
  const { getPrice, hasPriceChanged, showNewPrice } = useOrderPrice();
  const checkout = useCheckout();
  const { isBusy, run } = useOneAtATime();
  const pressed = useRef<Purchase>(undefined);
  const login = useDisclosure();

  const finish = async ({ order, isForOthers = false }: BegunPurchase) => {
    onBought?.(order);
    if (isForOthers && onBoughtForOthers) {
      checkout.close();
      onBoughtForOthers(order);
    } else await performAfterPaymentTasks(navigation, checkout.close, order);
  };
  const confirmFree = useFreeOrder(finish);

  const begin = (purchase: Purchase): Promise<void> =>
    payOrConfirm<BegunPurchase>({
      shownPrice: getPrice(purchase),
      getPrice: getOrderPrice,
      findBegun: () => findUnclearPurchase(purchase),
      async prepare() {
        if (purchase.price > 0) preloadPaymentMethods();
        return { ...purchase, order: await awaitOrder(purchase.createOrder()) };
      },
      showNewPrice,
      async confirm(free) {
        rememberPurchase(free);
        if (canBuy()) await confirmFree(free);
        else checkout.open(free); // the drawer asks for a sign-in, then the purchase starts again
      },
      openCheckout(next) {
        rememberPurchase(next);
        checkout.open(next);
      },
    });
  const pay = (purchase: Purchase): Promise<void> =>
    run(() => {
      pressed.current = purchase;
      return begin(purchase).catch((error) => {
        if (!navigation.isFocused()) return;
        if (isSignInMissing(error) && !canBuy()) return login.onOpen();
        showAlert({ defaultText: orderTexts('create_order'), error, onClose: () => onFailure?.(error) });
      });
    });

  const payAgain = () => pressed.current && pay(pressed.current);

  return {
    pay,
    /** True from the press until a drawer is visible or the attempt has ended. */
    isBusy: isBusy || checkout.isOpening,
    getPrice,
    hasPriceChanged,
    isPaymentOpen: checkout.isOpen,
    /** For `PurchaseDrawer`. */
    drawer: {
      ...checkout.drawer,
      onBought: finish,
      /** Without `onFailure`, the traveller stays here, where the next press makes a new order. */
      onOrderEnded: () => onFailure?.(),
      /**
       * If an earlier order turns out to be unpaid, makes the new order that the press was meant for. While the earlier
       * payment may still go through, only that order can be paid safely.
       */
      onUnpaid() {
        const { begun } = checkout;
        if (!begun?.isEarlier || !pressed.current || isPaymentOpen(begun.order.id)) return;
        checkout.close();
        void payAgain();
      },
      /** The sign-in for products that can't be ordered without one. */
      login,
      /** Orders from before the sign-in have no owner. */
      onLoginSuccess: payAgain,
    },
  };
}

export type PurchaseState = ReturnType<typeof usePurchase>;
