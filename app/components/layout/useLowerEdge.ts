import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { use } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** What a screen keeps free at its lower end for the phone's own gestures. Above the tabs these have done so. */
export function useLowerEdge(): number {
  const { bottom } = useSafeAreaInsets();
  const isAboveTabs = use(BottomTabBarHeightContext) !== undefined;
  return isAboveTabs ? 0 : bottom;
}
