import { CommonActions, type NavigationState, type PartialState } from '@react-navigation/native';
import { isReadyRef, navigationRef } from './navigationRef';
import { MainAppRoute } from './routes/MainAppRoute';
import type { TabNavigatorRoute } from './routes/TabNavigatorRoute';
import type { Navigation } from './useNavigation';

type AnyState = NavigationState | PartialState<NavigationState>;

/** Closes the screen unless another one, opened by a link, lies above it: going back would close that one instead. */
export function closeScreen(navigation: Navigation): void {
  if (navigation.isFocused()) navigation.goBack();
  else navigation.dispatch({ ...CommonActions.goBack(), target: navigation.getState()?.key });
}

/** Leaves the whole stack that the screen belongs to. */
export const navigationToPreviousStack = (navigation: Navigation): void =>
  closeScreen(navigation.getParent<Navigation>() ?? navigation);

/** Returns the stack of the focused tab to its first screen. */
export function tryToResetCurrentTabStack(navigation: Navigation): void {
  const tabState = getBottomTabNavigatorState(navigation);
  if (tabState?.index === undefined) return;
  const stack = tabState.routes[tabState.index]?.state;
  const first = stack?.routes[0];
  if (!stack?.key || !first) return;
  navigation.dispatch({ ...CommonActions.reset({ index: 0, routes: [{ name: first.name }] }), target: stack.key });
}

/**
 * Resets every tab to a new first screen, except those where `mayStay` returns true. Tabs never opened have no stack
 * yet. `getKept` picks the parameters that the first screen keeps.
 */
export function resetTabStacks(
  mayStay: (index: number, shown?: string) => boolean = () => false,
  getKept: (params?: object) => object | undefined = () => undefined,
): void {
  if (!isReadyRef.current || !navigationRef.current) return;
  const tabs = navigationRef.getRootState()?.routes.find(({ name }) => name === MainAppRoute.BOTTOM_TAB_NAVIGATOR);
  for (const { state: stack } of tabs?.state?.routes ?? []) {
    const name = stack?.routeNames?.[0];
    const index = stack?.index ?? 0;
    if (!stack?.key || !name || mayStay(index, stack.routes[index]?.name)) continue;
    const params = getKept(stack.routes[0]?.params);
    const first = params ? { name, params } : { name };
    navigationRef.dispatch({ ...CommonActions.reset({ index: 0, routes: [first] }), target: stack.key });
  }
}

function getBottomTabNavigatorState(navigation: Navigation): AnyState | undefined {
  const states = navigation.getState()?.routes.map((route) => route.state as AnyState | undefined) ?? [];
  const tabState = states.find((state) => state?.type === 'tab');
  const parent = navigation.getParent<Navigation>();
  return tabState ?? (parent && getBottomTabNavigatorState(parent));
}

/** Rebuilds the whole navigation with one tab open, for example after a change of language. */
export function resetRootNavigatorTo(tab: TabNavigatorRoute): void {
  if (!isReadyRef.current || !navigationRef.current) return;
  navigationRef.current.resetRoot({
    index: 0,
    routes: [{ name: MainAppRoute.BOTTOM_TAB_NAVIGATOR, state: { routes: [{ name: tab }] } }],
  });
}
