import { type NavigationAction, useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { followBackButton } from '../../platform/backButton';
import { type Navigation, useNavigation } from './useNavigation';

/** Android's back button while no other screen lies above this one; a handler that returns true consumes the press. */
export function useBackHandler(handler: () => boolean): void {
  const navigation = useNavigation();
  useEffect(() => followBackButton(() => navigation.isFocused() && handler()), [navigation, handler]);
}

/**
 * Keeps the iPhone's swipe from the edge from leading back. Where the screen alone forbids it, the swipe takes the whole stack
 * away instead.
 */
export function useNoSwipeBack(isForbidden = true): void {
  const navigation = useNavigation();
  const isHeld = useIsFocused() && isForbidden;
  useEffect(() => {
    if (!isHeld) return;
    const levels = [navigation, navigation.getParent<Navigation>()];
    for (const level of levels) level?.setOptions({ gestureEnabled: false });
    return () => {
      for (const level of levels) level?.setOptions({ gestureEnabled: undefined });
    };
  }, [navigation, isHeld]);
}

/** Holds the screen back whenever it is about to be removed, until the handler calls `continueAction`. */
export function useReactNavigationBackHandler(handler: (continueAction: () => void) => void): void {
  const navigation = useNavigation();
  useEffect(
    () =>
      navigation.addListener(
        'beforeRemove' as never,
        (event: { preventDefault(): void; data: { action: NavigationAction } }) => {
          event.preventDefault();
          handler(() => navigation.dispatch(event.data.action));
        },
      ),
    [handler, navigation],
  );
}
