import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useIsOrderFoundPaid } from '../../../travel/orders/useIsOrderFoundPaid';

/** Goes home if the payment goes through after the traveller has gone back from it: there is nothing left to choose. */
export function useGoHomeOncePaid(orderId: string | undefined, goHome: () => Promise<void>): void {
  const isFocused = useIsFocused();
  const isPaid = useIsOrderFoundPaid(orderId);
  const goHomeNow = useEffectEvent(goHome);
  useEffect(() => {
    if (isFocused && isPaid) void goHomeNow();
  }, [isFocused, isPaid]);
}
