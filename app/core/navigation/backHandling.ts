import type { NavigationAction } from '@react-navigation/native';
import { useEffect } from 'react';
import { followBackButton } from '../../platform/backButton';
import { useNavigation } from './useNavigation';

/** Android's back button while no other screen lies above this one; a handler that returns true consumes the press. */
export function useBackHandler(handler: () => boolean): void {
  const navigation = useNavigation();
  useEffect(() => followBackButton(() => navigation.isFocused() && handler()), [navigation, handler]);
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
