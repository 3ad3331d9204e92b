import { useIsFocused } from '@react-navigation/native';
import { useAtomValue } from 'jotai';
import { useEffect, useEffectEvent } from 'react';
import { useIsOrderFoundPaid } from '../../../travel/orders/useIsOrderFoundPaid';
import { getHeldOrder, orderStateAtom } from './state/orderState';
import { useExitBooking } from './useExitBooking';

/** A payment can go through when the traveller has gone back from it: then there is nothing left to choose. */
export function useLeaveIfPaidMeanwhile(): void {
  const isFocused = useIsFocused();
  const isPaid = useIsOrderFoundPaid(getHeldOrder(useAtomValue(orderStateAtom))?.id);
  const { resetBookingAndNavigateToHome } = useExitBooking();
  const goHome = useEffectEvent(() => resetBookingAndNavigateToHome(() => {}));
  useEffect(() => {
    if (isFocused && isPaid) goHome();
  }, [isFocused, isPaid]);
}
