import { StackActions } from '@react-navigation/native';
import { MainAppRoute } from '../../../core/navigation/routes/MainAppRoute';
import type { Navigation } from '../../../core/navigation/useNavigation';

/** The search for the way back has a stack of its own, above that of the first search. */
export function returnToFirstSearch(navigation: Navigation): void {
  const parent = navigation.getParent<Navigation>();
  const stacks = parent?.getState()?.routes ?? [];
  const first = stacks.findIndex(({ name }) => name === MainAppRoute.TRAVEL_PLANNER_STACK);
  const closed = stacks.length - 1 - first;
  const firstStack = closed > 0 ? stacks[first]?.state : navigation.getState();
  if (firstStack?.key) navigation.dispatch({ ...StackActions.popToTop(), target: firstStack.key });
  if (first >= 0 && closed > 0) parent?.dispatch(StackActions.pop(closed));
}
