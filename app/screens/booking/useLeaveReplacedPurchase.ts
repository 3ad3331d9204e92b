import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { useLatestValue } from '../../core/lifecycle/useLatestValue';
import { useNavigation } from '../../core/navigation/useNavigation';
import { isOrderLeft } from '../../travel/orders/keptOrders';

/**
 * Closes this purchase if a link or message has opened another one above it. The other purchase has replaced this
 * order, so there is nothing to return to.
 */
export function useLeaveReplacedPurchase(orderId: string | undefined): void {
  const navigation = useNavigation();
  const held = useLatestValue(orderId);
  const covered = useRef<string>(undefined);
  useFocusEffect(
    useCallback(() => {
      const orderId = covered.current;
      // The other purchase deletes this order at once, even if it makes no order of its own.
      if (orderId !== undefined && (orderId !== held.current || isOrderLeft(orderId))) navigation.goBack();
      return () => {
        covered.current = held.current;
      };
    }, [navigation, held]),
  );
}
