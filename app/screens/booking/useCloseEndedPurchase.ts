import { useEffect, useEffectEvent } from 'react';
import { closeScreen } from '../../core/navigation/stackHelpers';
import { useNavigation } from '../../core/navigation/useNavigation';
import { useRouteParams } from '../../core/navigation/useRouteParams';

/**
 * Closes a purchase whose order has expired, or an abandoned one that a browser's "forward" button has reopened. The
 * contract step stays open: there is no order yet.
 */
export function useCloseEndedPurchase(hasEnded: boolean, isLeft: boolean, contractStep: string): void {
  const navigation = useNavigation();
  const { screen } = useRouteParams<{ screen: string }>();
  const closeIfLeft = useEffectEvent(() => {
    if (isLeft && screen !== contractStep) closeScreen(navigation);
  });
  useEffect(() => closeIfLeft(), []);
  useEffect(() => {
    if (hasEnded) closeScreen(navigation);
  }, [hasEnded, navigation]);
}
