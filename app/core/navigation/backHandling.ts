import { type NavigationAction, useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { followBackButton } from '../../platform/backButton';
import { type Navigation, useNavigation } from './useNavigation';

/** Handles Android's back button while this screen is on top. Return true to consume the press. */
export function useBackHandler(handler: () => boolean): void {
  const navigation = useNavigation();
  useEffect(() => followBackButton(() => navigation.isFocused() && handler()), [navigation, handler]);
}

/** Disables the iPhone's swipe back, also on the surrounding stack, which the swipe would otherwise close. */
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

/** Stops the screen from being removed until the handler calls `continueAction`. */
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
