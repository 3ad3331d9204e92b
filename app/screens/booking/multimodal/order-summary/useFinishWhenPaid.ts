import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import type { BookingDetails } from '../../../../travel/orders/orderRecords';
import { useIsOrderFoundPaid } from '../../../../travel/orders/useIsOrderFoundPaid';
import { useFinishPurchase } from './useFinishPurchase';

/** A payment can go through when the traveller has gone back from it: then there is nothing left to choose. */
export function useFinishWhenPaid(booking: BookingDetails): void {
  const isFocused = useIsFocused();
  const isPaid = useIsOrderFoundPaid(booking.id);
  const finishPurchase = useFinishPurchase(booking.id);
  const finish = useEffectEvent(() => void finishPurchase(booking, () => {}));
  useEffect(() => {
    if (isFocused && isPaid) finish();
  }, [isFocused, isPaid]);
}
