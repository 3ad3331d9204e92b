import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { useNavigation } from '../../core/navigation/useNavigation';
import { isOrderLeft } from '../../travel/orders/keptOrders';

/**
 * A link or a message can open another purchase above this one. It takes the order's place, so that whoever comes back finds
 * nothing to go on with: that leads on to the journey.
 */
export function useLeaveReplacedPurchase(orderId: string | undefined): void {
  const navigation = useNavigation();
  const held = useRef(orderId);
  held.current = orderId;
  const covered = useRef<string>(undefined);
  useFocusEffect(
    useCallback(() => {
      const orderId = covered.current;
      // The other one gives this order back at once, also when none comes in its place.
      if (orderId !== undefined && (orderId !== held.current || isOrderLeft(orderId))) navigation.goBack();
      return () => {
        covered.current = held.current;
      };
    }, [navigation]),
  );
}
