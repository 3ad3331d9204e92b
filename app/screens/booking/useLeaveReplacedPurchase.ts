import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { useNavigation } from '../../core/navigation/useNavigation';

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
      if (covered.current !== undefined && covered.current !== held.current) navigation.goBack();
      return () => {
        covered.current = held.current;
      };
    }, [navigation]),
  );
}
