import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useAlertState } from '../../../components/dialogs/useAlertState';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { userIdAtom } from '../../../core/session/userIdAtom';
import { appStore } from '../../../core/state/appStore';
import { isPaymentOpen } from '../../../travel/orders/askOrder';
import { isOrderKept, settleOrder } from '../../../travel/orders/keptOrders';
import type { BookingDetails } from '../../../travel/orders/orderRecords';
import { orderTexts } from '../../../travel/orders/orderTexts';
import { useIsOrderFoundPaid } from '../../../travel/orders/useIsOrderFoundPaid';
import { awaitOrder } from '../../../travel/period-products/awaitOrder';
import { useAfterPaymentTasks } from '../../../travel/trips/after-purchase/useAfterPaymentTasks';
import { usePaymentDrawerDisclosure } from '../../payment/drawer/usePaymentDrawerDisclosure';
import { loadPaymentMethodsAhead } from '../../payment/methods/paymentMethodsState';
import { confirmFreeOrder } from '../../payment/outcome/confirmFreeOrder';
import { takeToTicket } from '../../payment/pay-action/takeToTicket';
import { type BegunPurchase, findUnclearPurchase, isSamePurchase, rememberPurchase } from './lastPurchase';
import { isForSameTicket, type Purchase } from './Purchase';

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

const getOrderPrice = ({ order }: BegunPurchase): number => order.order.totalPrice.value;

/** From the pay button to the ticket, alike for all zone and period products. Draw `PurchaseDrawer` with what it gives. */
export function usePurchase({ onBought, onBoughtForOthers, onFailure, ...ending }: PurchaseEvents = {}) {
  const navigation = useNavigation();
  const { performAfterPaymentTasks } = { ...useAfterPaymentTasks(), ...ending };
  const { showAlert } = useAlertState();
  const disclosure = usePaymentDrawerDisclosure();
  /** What the drawer takes the money for. Nothing that loads anew on the screen changes it. */
  const [begun, setBegun] = useState<BegunPurchase>();
  /** A free order whose confirmation may have gone through without an answer. */
  const [unconfirmed, setUnconfirmed] = useState<BegunPurchase>();
  const [isBusy, setIsBusy] = useState(false);
  const isRunning = useRef(false); // a second press can come before the button shows that it is busy
  const pressed = useRef<Purchase>(undefined);
  /** Its order cost something else than the screen had said. */
  const [repriced, setRepriced] = useState<BegunPurchase>();
  const getPrice = (shown: Purchase): number =>
    repriced && isSamePurchase(repriced, shown) ? getOrderPrice(repriced) : shown.price;

  const finish = async ({ order, isForOthers = false }: BegunPurchase) => {
    onBought?.(order);
    if (isForOthers && onBoughtForOthers) {
      disclosure.onClosePaymentDrawer();
      onBoughtForOthers(order);
    } else await performAfterPaymentTasks(navigation, disclosure.onClosePaymentDrawer, order);
  };

  // What costs nothing has no drawer that would hear of it.
  const isFoundConfirmed = useIsOrderFoundPaid(unconfirmed?.order.id);
  const finishUnconfirmed = useEffectEvent(() => {
    setUnconfirmed(undefined);
    if (!unconfirmed || !navigation.isFocused()) return;
    settleOrder(unconfirmed.order.id);
    void finish(unconfirmed);
  });
  useEffect(() => {
    if (isFoundConfirmed) finishUnconfirmed();
  }, [isFoundConfirmed]);

  /** Gives whether a drawer goes on from here. */
  const openDrawer = (purchase: BegunPurchase): boolean => {
    if (!navigation.isFocused()) return false;
    setBegun(purchase);
    disclosure.onOpenPaymentDrawer();
    return true;
  };

  /** Resolves with whether a drawer goes on from here. */
  const begin = async (purchase: Purchase): Promise<boolean> => {
    let isOpening = false;
    await takeToTicket<BegunPurchase>({
      shownPrice: getPrice(purchase),
      getPrice: getOrderPrice,
      async findBegun() {
        const earlier = await findUnclearPurchase(purchase);
        return earlier && { ...earlier, isEarlier: true };
      },
      async prepare() {
        if (purchase.price > 0) loadPaymentMethodsAhead();
        return { ...purchase, order: await awaitOrder(purchase.createOrder()) };
      },
      showNewPrice: setRepriced,
      async confirm(free) {
        rememberPurchase(free);
        if (!appStore.get(userIdAtom)) {
          isOpening = openDrawer(free); // with the sign-in, after which the press counts again
          return;
        }
        setUnconfirmed(free);
        await confirmFreeOrder({ orderId: free.order.id, kind: free.kind, travelTimes: [] }, free.order.user);
        await finish(free);
      },
      openCheckout(next) {
        rememberPurchase(next);
        isOpening = openDrawer(next);
      },
    });
    return isOpening;
  };

  const pay = async (purchase: Purchase): Promise<void> => {
    if (isRunning.current) return;
    isRunning.current = true;
    pressed.current = purchase;
    setIsBusy(true);
    let isOpening = false;
    try {
      isOpening = await begin(purchase);
    } catch (error) {
      const onClose = () => onFailure?.(error);
      if (navigation.isFocused()) showAlert({ defaultText: orderTexts('create_order'), error, onClose });
    }
    isRunning.current = false;
    if (!isOpening) setIsBusy(false);
  };

  return {
    pay,
    /** From the press until a drawer is there, or there is none to come. */
    isBusy,
    /** What it costs now, in øre: an order may have told more than the search. */
    getPrice,
    /** The search may have found out meanwhile, too: the traveller is told all the same. */
    hasPriceChanged: (shown: Purchase): boolean =>
      repriced !== undefined && isForSameTicket(repriced, shown) && getPrice(shown) === getOrderPrice(repriced),
    isPaymentOpen: disclosure.isOpenPaymentDrawer,
    /** For `PurchaseDrawer`. */
    drawer: {
      purchase: disclosure.shouldMountPaymentDrawer ? begun : undefined,
      isVisible: disclosure.isOpenPaymentDrawer,
      onShown: () => setIsBusy(false),
      onClose: () => {
        disclosure.onClosePaymentDrawer();
        setIsBusy(false);
      },
      /** The payment of a closed drawer may still go through. Only a drawer that exists leads to the ticket then. */
      onGone: () => {
        if (!begun || !isOrderKept(begun.order.id)) disclosure.onHidePaymentDrawer();
      },
      onBought: finish,
      /** Elsewhere the traveller stays where the next press makes a new order. */
      onOrderEnded: () => onFailure?.(),
      /**
       * Without the money of an earlier order the press makes a new one, which begins now. While that money may still come,
       * only the earlier one can be paid again without being paid twice.
       */
      onUnpaid() {
        if (!begun?.isEarlier || !pressed.current || isPaymentOpen(begun.order.id)) return;
        disclosure.onClosePaymentDrawer();
        void pay(pressed.current);
      },
      /** The order before the sign-in was nobody's. */
      onLoginSuccess: () => pressed.current && pay(pressed.current),
    },
  };
}

export type PurchaseState = ReturnType<typeof usePurchase>;
