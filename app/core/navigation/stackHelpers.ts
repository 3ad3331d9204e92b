import { CommonActions, type NavigationState, type PartialState } from '@react-navigation/native';
import { isReadyRef, navigationRef } from './navigationRef';
import { MainAppRoute } from './routes/MainAppRoute';
import type { TabNavigatorRoute } from './routes/TabNavigatorRoute';
import type { Navigation } from './useNavigation';

type AnyState = NavigationState | PartialState<NavigationState>;

/** Leaves the whole stack that the screen belongs to. */
export function navigationToPreviousStack(navigation: Navigation): void {
  (navigation.getParent() ?? navigation).goBack();
}

/** Returns the stack of the focused tab to its first screen. */
export function tryToResetCurrentTabStack(navigation: Navigation): void {
  const tabState = getBottomTabNavigatorState(navigation);
  if (tabState?.index === undefined) return;
  const stack = tabState.routes[tabState.index]?.state;
  const first = stack?.routes[0];
  if (!stack?.key || !first) return;
  navigation.dispatch({ ...CommonActions.reset({ index: 0, routes: [{ name: first.name }] }), target: stack.key });
}

function getBottomTabNavigatorState(navigation: Navigation): AnyState | undefined {
  const states = navigation.getState()?.routes.map((route) => route.state as AnyState | undefined) ?? [];
  const tabState = states.find((state) => state?.type === 'tab');
  const parent = navigation.getParent<Navigation>();
  return tabState ?? (parent && getBottomTabNavigatorState(parent));
}

/** Builds the whole navigation anew around one tab, as after a change of language. */
export function resetRootNavigatorTo(tab: TabNavigatorRoute): void {
  if (!isReadyRef.current || !navigationRef.current) return;
  navigationRef.current.resetRoot({
    index: 0,
    routes: [{ name: MainAppRoute.BOTTOM_TAB_NAVIGATOR, state: { routes: [{ name: tab }] } }],
  });
}
