import { useEffect, useEffectEvent, useState } from 'react';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { markOrderDone } from '../../../travel/orders/keptOrders';
import { useIsOrderFoundPaid } from '../../../travel/orders/useIsOrderFoundPaid';
import { confirmFreeOrder } from '../../payment/outcome/confirmFreeOrder';
import type { BegunPurchase } from './lastPurchase';

/** Returns a function that confirms a free order and finishes the purchase, even if the answer arrives late. */
export function useFreeOrder(finish: (free: BegunPurchase) => Promise<void>) {
  const navigation = useNavigation();
  const [unconfirmed, setUnconfirmed] = useState<BegunPurchase>();
  // No payment drawer would notice a late confirmation.
  const isFoundConfirmed = useIsOrderFoundPaid(unconfirmed?.order.id);
  const finishUnconfirmed = useEffectEvent(() => {
    setUnconfirmed(undefined);
    if (!unconfirmed || !navigation.isFocused()) return;
    markOrderDone(unconfirmed.order.id);
    void finish(unconfirmed);
  });
  useEffect(() => {
    if (isFoundConfirmed) finishUnconfirmed();
  }, [isFoundConfirmed]);

  return async (free: BegunPurchase): Promise<void> => {
    setUnconfirmed(free);
    await confirmFreeOrder({ orderId: free.order.id, kind: free.kind, travelTimes: [] }, free.order.user);
    await finish(free);
  };
}
