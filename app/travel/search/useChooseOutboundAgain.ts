import { StackActions } from '@react-navigation/native';
import { useSetAtom } from 'jotai';
import { RESET } from 'jotai/utils';
import { MainAppRoute } from '../../core/navigation/routes/MainAppRoute';
import { type Navigation, useNavigation } from '../../core/navigation/useNavigation';
import { roundTripItinerarySelectionsAtom } from './roundTripItinerarySelectionsAtom';

/** Forgets the chosen outbound journey and goes back to the search for one. */
export function useChooseOutboundAgain(): () => void {
  const navigation = useNavigation();
  const setSelections = useSetAtom(roundTripItinerarySelectionsAtom);
  return () => {
    setSelections(RESET);
    returnToFirstSearch(navigation);
  };
}

/** The return search is in a navigation stack of its own, above the first one. */
function returnToFirstSearch(navigation: Navigation): void {
  const parent = navigation.getParent<Navigation>();
  const stacks = parent?.getState()?.routes ?? [];
  const first = stacks.findIndex(({ name }) => name === MainAppRoute.TRAVEL_PLANNER_STACK);
  const closed = stacks.length - 1 - first;
  const firstStack = closed > 0 ? stacks[first]?.state : navigation.getState();
  if (firstStack?.key) navigation.dispatch({ ...StackActions.popToTop(), target: firstStack.key });
  if (first >= 0 && closed > 0) parent?.dispatch(StackActions.pop(closed));
}
