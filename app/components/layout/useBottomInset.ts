import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { use } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** The space that a screen leaves for the phone's gestures at the bottom. None above the tab bar, which includes it. */
export function useBottomInset(): number {
  const { bottom } = useSafeAreaInsets();
  const isAboveTabs = use(BottomTabBarHeightContext) !== undefined;
  return isAboveTabs ? 0 : bottom;
}
