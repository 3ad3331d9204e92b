import { useRef } from 'react';
import { useAlertState } from '../../../components/dialogs/useAlertState';
import { useDisclosure } from '../../../components/dialogs/useDisclosure';
import { isSignInMissing } from '../../../core/http/TavoError';
import { useOneAtATime } from '../../../core/lifecycle/useOneAtATime';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { userIdAtom } from '../../../core/session/userIdAtom';
import { appStore } from '../../../core/state/appStore';
import { isPaymentOpen } from '../../../travel/orders/askOrder';
import type { BookingDetails } from '../../../travel/orders/orderRecords';
import { orderTexts } from '../../../travel/orders/orderTexts';
import { awaitOrder } from '../../../travel/period-products/awaitOrder';
import { useAfterPaymentTasks } from '../../../travel/trips/after-purchase/useAfterPaymentTasks';
import { loadPaymentMethodsAhead } from '../../payment/methods/paymentMethodsState';
import { takeToTicket } from '../../payment/pay-action/takeToTicket';
import { type BegunPurchase, findUnclearPurchase, rememberPurchase } from './lastPurchase';
import type { Purchase } from './Purchase';
import { useCheckout } from './useCheckout';
import { useFreeOrder } from './useFreeOrder';
import { getOrderPrice, useOrderPrice } from './useOrderPrice';

interface PurchaseEvents {
  /** The order is paid, or confirmed without a payment. */
  onBought?: (order: BookingDetails) => void;
  /** Leads to where the ticket can be sent; all others end at the home screen. */
  onBoughtForOthers?: (order: BookingDetails) => void;
  /** For what becomes no trip; it leads home, too. */
  performAfterPaymentTasks?: ReturnType<typeof useAfterPaymentTasks>['performAfterPaymentTasks'];
  /** The traveller has read why it went wrong. Leads to where a new order is made, if another press here can't make one. */
  onFailure?: ((error?: unknown) => void) | undefined;
}

/** From the pay button to the ticket, alike for all zone and period products. Draw `PurchaseDrawer` with what it gives. */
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
    takeToTicket<BegunPurchase>({
      shownPrice: getPrice(purchase),
      getPrice: getOrderPrice,
      findBegun: () => findUnclearPurchase(purchase),
      async prepare() {
        if (purchase.price > 0) loadPaymentMethodsAhead();
        return { ...purchase, order: await awaitOrder(purchase.createOrder()) };
      },
      showNewPrice,
      async confirm(free) {
        rememberPurchase(free);
        if (appStore.get(userIdAtom)) await confirmFree(free);
        else checkout.open(free); // with the sign-in, after which the press counts again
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
        if (isSignInMissing(error) && !appStore.get(userIdAtom)) return login.onOpen();
        showAlert({ defaultText: orderTexts('create_order'), error, onClose: () => onFailure?.(error) });
      });
    });

  const payAgain = () => pressed.current && pay(pressed.current);

  return {
    pay,
    /** From the press until a drawer is there, or there is none to come. */
    isBusy: isBusy || checkout.isOpening,
    getPrice,
    hasPriceChanged,
    isPaymentOpen: checkout.isOpen,
    /** For `PurchaseDrawer`. */
    drawer: {
      ...checkout.drawer,
      onBought: finish,
      /** Elsewhere the traveller stays where the next press makes a new order. */
      onOrderEnded: () => onFailure?.(),
      /**
       * Without the money of an earlier order the press makes a new one, which begins now. While that money may still come,
       * only the earlier one can be paid again without being paid twice.
       */
      onUnpaid() {
        const { begun } = checkout;
        if (!begun?.isEarlier || !pressed.current || isPaymentOpen(begun.order.id)) return;
        checkout.close();
        void payAgain();
      },
      /** For what can't be ordered without a sign-in. */
      login,
      /** The order before the sign-in was nobody's. */
      onLoginSuccess: payAgain,
    },
  };
}

export type PurchaseState = ReturnType<typeof usePurchase>;
